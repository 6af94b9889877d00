import { useId } from 'react';
import { LinearGradient, Stop } from 'react-native-svg';
import { imageCatalogue } from '@/components/images/imageCatalogue';
import { useDrawing } from '@/components/images/useDrawing';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';
import { addAlpha } from '@/utils/colors';
import type { TrophyColor, TrophyRecord } from '../createTrophyFromType';
import { Word } from './Word';

const { grey0, grey100, blue100, orange100, primary75, purple100, red100 } = theme.colors;

/** The size of a trophy in the units of its drawing. At its own size, one unit is one point. */
export const getTrophySize = ({ image }: TrophyRecord) => imageCatalogue[image];

/** A trophy with its words, for the inside of an `Svg`. */
export function TrophyDrawing({ trophy }: { trophy: TrophyRecord }) {
  const Base = useDrawing(trophy.image);
  return (
    Base && (
      <>
        <Base />
        <Words trophy={trophy} />
      </>
    )
  );
}

function Words({ trophy }: { trophy: TrophyRecord }) {
  const t = useText('streaks');
  switch (trophy.trophyType) {
    case 'perfect_week':
      return null;
    case 'first_run':
      return <MedalWords title={t('first')} />;
    case 'streak_lower':
      return <LowerStreakWords goal={trophy.goal} />;
    case 'streak_higher':
      return <HigherStreakWords goal={trophy.goal} color={trophy.colorIndex} />;
    default:
      return <MedalWords title={trophy.trophyType.toUpperCase()} />;
  }
}

const carved = { fill: addAlpha(grey100, 0.72), edge: addAlpha(grey0, 0.6) };

function MedalWords({ title }: { title: string }) {
  const t = useText('streaks');
  const size = [50, 42, 36][Math.max(title.length - 5, 0)] ?? 32;
  return (
    <>
      <Word x={105} y={95} size={size} room={146} letterSpacing={-1} {...carved}>
        {title}
      </Word>
      <Word x={105} y={137} size={14} room={112} {...carved}>
        {t('run').trim().toUpperCase()}
      </Word>
    </>
  );
}

const painted = { fill: grey0, edge: addAlpha(grey100, 0.35) };

function LowerStreakWords({ goal }: { goal: number }) {
  const t = useText('streaks');
  const number = String(goal);
  return (
    <>
      <Word x={78} y={95} size={[66, 66, 55, 44][number.length - 1] ?? 36} letterSpacing={-1} {...painted}>
        {number}
      </Word>
      <Word x={78} y={139} size={14} room={58} {...painted}>
        {t('runs').toUpperCase()}
      </Word>
    </>
  );
}

const gradients: Record<TrophyColor, readonly [top: string, bottom: string]> = {
  0: [blue100, orange100],
  1: [red100, primary75],
  2: [red100, blue100],
  3: [orange100, purple100],
  4: [purple100, primary75],
};

function HigherStreakWords({ goal, color }: { goal: number; color: TrophyColor }) {
  const t = useText('streaks');
  const id = useId();
  const number = String(goal);
  const size = [80, 80, 60, 44][number.length - 1] ?? 36;
  const [top, bottom] = gradients[color];
  return (
    <>
      <LinearGradient
        id={id}
        gradientUnits="userSpaceOnUse"
        x1={0}
        y1={91 - size / 2.5}
        x2={0}
        y2={91 + size / 2.5}
      >
        <Stop offset={0} stopColor={top} />
        <Stop offset={1} stopColor={bottom} />
      </LinearGradient>
      <Word x={78} y={91} size={size} letterSpacing={-1} fill={`url(#${id})`}>
        {number}
      </Word>
      <Word x={78} y={138} size={14} room={92} fill={bottom}>
        {t('runs').toUpperCase()}
      </Word>
    </>
  );
}
