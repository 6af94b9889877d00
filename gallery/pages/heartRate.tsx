import { Column, HeartRateZoneCard, HeartRateZonesExplainer } from '@/components';
import { Showcase, Specimen } from '../Showcase';

const zones = [110, 145, 165, 175, 195];

export const HeartRatePage = () => (
  <Showcase title="Heart rate">
    <Column color="nbackground" mh={-16} p={16} style={{ gap: 24 }}>
      <Specimen label="A person’s zones">
        <Column>
          <HeartRateZonesExplainer zones={zones} />
        </Column>
      </Specimen>
      <Specimen label="Explained">
        <Column>
          <HeartRateZonesExplainer zones={zones} allExpanded />
        </Column>
      </Specimen>
      <Specimen label="An effort, which has no range">
        <HeartRateZoneCard
          title="Hard"
          color="grey75"
          index={6}
          description="postRun:effortDescription2"
          expanded
        />
      </Specimen>
    </Column>
  </Showcase>
);
