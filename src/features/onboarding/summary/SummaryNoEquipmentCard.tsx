import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import Svg, { Circle, G, Path, Rect } from 'react-native-svg';
import { CellFrame, Row, Spacer, TDLSeparator, Text } from '@/components';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';

export const SummaryNoEquipmentCard = memo(function SummaryNoEquipmentCard() {
  const t = useText('summaryView');
  return (
    <CellFrame pv={24}>
      <Row>
        <Half text={t('noGymNeeded')}>
          <Dumbbell />
        </Half>
        <TDLSeparator vertical />
        <Half text={t('noSpecialEquipment')}>
          <EllipticalTrainer />
        </Half>
      </Row>
    </CellFrame>
  );
});

const Half = ({ text, children }: { text: string; children: ReactNode }) => (
  <View style={styles.half}>
    <Svg aria-hidden width={72} height={64} viewBox="0 0 72 64">
      {children}
      <Cross />
    </Svg>
    <Spacer h={12} />
    <Text type="text_S_Em" center>
      {text}
    </Text>
  </View>
);

const { grey25, grey50, grey75, red100, foreground } = theme.colors;

const Dumbbell = () => (
  <G transform="rotate(-30 34 36)">
    <Rect x={12} y={33} width={44} height={6} rx={3} fill={grey25} />
    <Rect x={8} y={26} width={6} height={20} rx={3} fill={grey50} />
    <Rect x={15} y={20} width={8} height={32} rx={3} fill={grey75} />
    <Rect x={45} y={20} width={8} height={32} rx={3} fill={grey75} />
    <Rect x={54} y={26} width={6} height={20} rx={3} fill={grey50} />
  </G>
);

const EllipticalTrainer = () => (
  <G fill="none" strokeLinecap="round" strokeLinejoin="round">
    <Path d="M10 58H58" stroke={grey50} strokeWidth={5} />
    <Circle cx={20} cy={44} r={10} stroke={grey75} strokeWidth={5} />
    <Path d="M20 44 50 50M46 56 40 16" stroke={grey25} strokeWidth={4} />
    <Path d="M34 12H46M40 16 28 26" stroke={grey75} strokeWidth={4} />
    <Path d="M30 46H42" stroke={grey75} strokeWidth={5} />
  </G>
);

const Cross = () => (
  <G transform="translate(58 12)">
    <Circle r={11} fill={red100} stroke={foreground} strokeWidth={2} />
    <Path d="M-4-4 4 4M4-4-4 4" stroke={foreground} strokeWidth={2.5} strokeLinecap="round" />
  </G>
);

const styles = StyleSheet.create({
  half: { flex: 1, alignItems: 'center', paddingHorizontal: 8 },
});
