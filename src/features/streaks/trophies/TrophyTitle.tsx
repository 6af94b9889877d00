import { memo, useId } from 'react';
import { G, LinearGradient, Stop, Svg } from 'react-native-svg';
import { type TextName, useText } from '@/locales';
import { width as screenWidth } from '@/theme/screen';
import { theme } from '@/theme/theme';
import type { TrophyRecord } from '../createTrophyFromType';
import { Word } from './Word';

/** The large word above a trophy, which fades into the page. */
export const TrophyTitle = memo(function TrophyTitle({ trophy }: { trophy: TrophyRecord }) {
  const height = getTitleHeight(trophy);
  return (
    <Svg aria-hidden width={screenWidth} height={height} viewBox={`0 0 ${screenWidth} ${height}`}>
      <TitleDrawing trophy={trophy} width={screenWidth} />
    </Svg>
  );
});

export const getTitleHeight = ({ trophyType }: TrophyRecord) => (trophyType === 'perfect_week' ? 120 : 80);

/** The same for the inside of an `Svg`, in the middle of a place of that width. */
export function TitleDrawing({ trophy, width }: { trophy: TrophyRecord; width: number }) {
  const t = useText('streaks');
  const id = useId();
  const { trophyType } = trophy;
  const title = t(titles[trophyType]).toUpperCase();
  const isInTwo = trophyType === 'perfect_week';
  const [color, strength] = isOnDark[trophyType] ? [grey0, 0.5] : [grey100, 0.25];
  return (
    <G opacity={0.75}>
      <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={0} y2={isInTwo ? 105 : 59}>
        <Stop offset={0} stopColor={color} stopOpacity={strength} />
        <Stop offset={1} stopColor={color} stopOpacity={0} />
      </LinearGradient>
      {(isInTwo ? inTwoLines(title) : [title]).map((line, index) => (
        <Word
          key={line}
          x={width / 2}
          y={(isInTwo ? 40 : 35) + index * 48}
          size={56}
          letterSpacing={-3}
          room={width - 32}
          fill={`url(#${id})`}
        >
          {line}
        </Word>
      ))}
    </G>
  );
}

const { grey0, grey100 } = theme.colors;

const titles: Record<TrophyRecord['trophyType'], TextName<'streaks'>> = {
  '5k': 'congrats',
  '10k': 'congrats',
  perfect_week: 'perfect_week',
  first_run: 'streak',
  streak_lower: 'streak',
  streak_higher: 'streak',
};

/** What lies behind the word. */
const isOnDark: Record<TrophyRecord['trophyType'], boolean> = {
  '5k': true,
  '10k': true,
  perfect_week: false,
  first_run: false,
  streak_lower: false,
  streak_higher: true,
};

function inTwoLines(text: string) {
  const words = text.split(' ');
  const half = Math.ceil(words.length / 2);
  return [words.slice(0, half), words.slice(half)].map((line) => line.join(' ')).filter(Boolean);
}
