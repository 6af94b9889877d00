import { useState } from 'react';
import { View } from 'react-native';
import {
  AnimatedElevation,
  Button,
  ButtonSizes,
  ButtonTypes,
  CellFrame,
  Column,
  ExpandingContainer,
  OldCellFrame,
  Row,
  Separator,
  Spacer,
  TDLSeparator,
  Text,
} from '@/components';
import { effectElevationSmall, effectElevationSubtle, theme } from '@/theme/theme';
import { Showcase, Specimen } from '../Showcase';

export function LayoutPage() {
  const [isLifted, setIsLifted] = useState(true);
  const [isOpen, setIsOpen] = useState(false);
  return (
    <Showcase title="Layout">
      <View style={{ backgroundColor: theme.colors.nbackground, margin: -16, padding: 16, gap: 24 }}>
        <Specimen label="Cards: standard, lifted, older">
          <CellFrame p={16}>
            <Text>Standard card</Text>
          </CellFrame>
          <CellFrame p={16} effect={effectElevationSubtle}>
            <Text>With a subtle shadow</Text>
          </CellFrame>
          <CellFrame p={16} effect={effectElevationSmall}>
            <Text>With a small shadow</Text>
          </CellFrame>
          <OldCellFrame style={{ padding: 16 }}>
            <Text>Older card</Text>
          </OldCellFrame>
        </Specimen>
        <Specimen label="Rises and sinks">
          <AnimatedElevation
            p={16}
            effect={isLifted ? effectElevationSmall : undefined}
            style={{ borderRadius: 12 }}
          >
            <Text>{isLifted ? 'Lifted' : 'Flat'}</Text>
          </AnimatedElevation>
          <Button label="Change" size={ButtonSizes.SMALL} onPress={() => setIsLifted(!isLifted)} />
        </Specimen>
      </View>
      <Spacer h={8} />
      <Specimen label="Rows">
        <Row justifySpaceBetween alignCenter color="grey5" p={8}>
          <Text>Left</Text>
          <Text type="title_S">Right</Text>
        </Row>
        <Row alignBaseline color="grey5" p={8}>
          <Text type="title_L">5:42</Text>
          <Spacer w={4} />
          <Text type="label_M">on one baseline</Text>
        </Row>
        <Row color="grey5" pv={8}>
          <Column flex={1} alignCenter>
            <Text>Distance</Text>
            <Text type="text_M_Em">5.2 km</Text>
          </Column>
          <TDLSeparator vertical />
          <Column flex={1} alignCenter>
            <Text>Pace</Text>
            <Text type="text_M_Em">5:42</Text>
          </Column>
        </Row>
      </Specimen>
      <Specimen label="Lines: thinnest, 2 points, full, with margins">
        <Separator />
        <Separator height={2} color="grey50" />
        <Separator full color="grey50" />
        <TDLSeparator mh={32} />
      </Specimen>
      <Specimen label="Opens and closes">
        <Button
          label={isOpen ? 'Close' : 'Open'}
          type={ButtonTypes.SECONDARY}
          onPress={() => setIsOpen(!isOpen)}
        />
        <ExpandingContainer expanded={isOpen}>
          <Text>
            Warm up for five minutes before you start to run, and walk whenever you are out of breath.
          </Text>
          <Button label="Inside" type={ButtonTypes.FRAMELESS} />
        </ExpandingContainer>
      </Specimen>
    </Showcase>
  );
}
