import { useState } from 'react';
import { View } from 'react-native';
import {
  BadgeColors,
  Button,
  ButtonSizes,
  ColorBarIndicator,
  Column,
  InfoBox,
  InfoBoxTypes,
  MilestoneProgressBar,
  MockProgressWithSteps,
  RegularHeader,
  Text,
} from '@/components';
import { theme } from '@/theme/theme';
import { Showcase, Specimen } from '../Showcase';

const bodyFat = [
  { range: [0, 10], label: 'mlAssessmentSummary:lean', color: BadgeColors.BLUE },
  { range: [10, 20], label: 'mlAssessmentSummary:ideal', color: BadgeColors.PRIMARY },
  { range: [20, 30], label: 'mlAssessmentSummary:average', color: BadgeColors.ORANGE },
  { range: [30, 40], label: 'mlAssessmentSummary:aboveAverage', color: BadgeColors.RED },
] as const;

const distances = [0, 2, 4, 20].map((value) => ({ value, label: `${value} km` }));

export function ProgressPage() {
  return (
    <Showcase title="Progress and notes">
      <Specimen label="Where a value falls: 15, below the scale, beyond it">
        {[15, -5, 45].map((value) => (
          <ColorBarIndicator key={value} ranges={bodyFat} value={value} />
        ))}
      </Specimen>
      <Specimen label="Milestones: before, on the way, beyond">
        {[-1, 4, 25].map((value) => (
          <MilestoneProgressBar key={value} value={value} label={`${value} km`} milestones={distances} />
        ))}
      </Specimen>
      <Column color="nbackground" mh={-16} p={16} style={{ gap: 16 }}>
        {Object.values(InfoBoxTypes).map((type) => (
          <InfoBox
            key={type}
            type={type}
            body="Drink a glass of water before you start, and another one after."
          />
        ))}
        <InfoBox
          type={InfoBoxTypes.ATTENTION}
          title="Geschwindigkeitsbegrenzungsempfehlung"
          body="Laufe langsam genug, um dich noch unterhalten zu können."
        />
        <InfoBox type={InfoBoxTypes.SUCCESS} />
      </Column>
    </Showcase>
  );
}

/** The screen on which people wait for their plan. */
export function CalculatingPage() {
  const [round, setRound] = useState(0);
  const [readyCount, setReadyCount] = useState(0);
  const [isShown, setIsShown] = useState(true);
  return (
    <View style={{ flex: 1, backgroundColor: theme.colors.background }}>
      <RegularHeader withBackIcon={false}>
        <View style={{ flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 8 }}>
          <Button label="Again" size={ButtonSizes.SMALL} onPress={() => setRound(round + 1)} />
          <Button label="Leave" size={ButtonSizes.SMALL} onPress={() => setIsShown(false)} />
          <Text testID="readyCount">Ready {readyCount} times</Text>
        </View>
      </RegularHeader>
      {isShown && (
        <MockProgressWithSteps
          key={round}
          titleKey="calculatingView:generatingPlan"
          subtitleKey="calculatingView:thanksForTakingTheTime"
          steps={[
            'calculatingView:analyzingPhysical',
            'calculatingView:estimatingNeeds',
            'calculatingView:adaptingThePlan',
            'calculatingView:yourPersonalizedIsReady',
          ]}
          onReady={() => setReadyCount((count) => count + 1)}
        />
      )}
    </View>
  );
}
