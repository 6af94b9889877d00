import { memo, useId } from 'react';
import { LinearGradient, Stop, Svg } from 'react-native-svg';
import { type TextName, useText } from '@/locales';
import { width as screenWidth } from '@/theme/screen';
import { theme } from '@/theme/theme';
import type { TrophyRecord } from '../createTrophyFromType';
import { pageScale } from './BaseTrophy';
import { Word } from './Word';

/** The large word above a trophy. */
export const TrophyTitle = memo(function TrophyTitle({ trophy }: { trophy: TrophyRecord }) {
  const { height } = useTitleLines(trophy);
  const width = screenWidth / pageScale;
  return (
    <Svg aria-hidden width={screenWidth} height={height * pageScale} viewBox={`0 0 ${width} ${height}`}>
      <TitleDrawing trophy={trophy} width={width} />
    </Svg>
  );
});

/** The same word for the inside of an `Svg`, in the middle of a space of this width. */
export function TitleDrawing({ trophy, width }: { trophy: TrophyRecord; width: number }) {
  const id = useId();
  const { lines, isInTwo } = useTitleLines(trophy);
  const color = titles[trophy.trophyType].isOnDark ? grey0 : grey100;
  return (
    <>
      <LinearGradient id={id} gradientUnits="userSpaceOnUse" x1={0} y1={0} x2={0} y2={isInTwo ? 105 : 59}>
        <Stop offset={0} stopColor={color} />
        <Stop offset={1} stopColor={color} stopOpacity={0.85} />
      </LinearGradient>
      {lines.map((line, index) => (
        <Word
          key={line}
          x={width / 2}
          y={(isInTwo ? 40 : 35) + index * 48}
          size={56}
          letterSpacing={-1}
          room={width - 32}
          fill={`url(#${id})`}
        >
          {line}
        </Word>
      ))}
    </>
  );
}

/** Several words stand on two lines. */
export function useTitleLines({ trophyType }: TrophyRecord) {
  const t = useText('streaks');
  const words = t(titles[trophyType].text).toUpperCase().split(' ');
  const half = Math.ceil(words.length / 2);
  const isInTwo = words.length > 1;
  const lines = isInTwo ? [words.slice(0, half), words.slice(half)] : [words];
  return { lines: lines.map((line) => line.join(' ')), isInTwo, height: isInTwo ? 120 : 80 };
}

const { grey0, grey100 } = theme.colors;

interface Title {
  text: TextName<'streaks'>;
  /** Whether the background behind the word is dark. */
  isOnDark: boolean;
}

const titles: Record<TrophyRecord['trophyType'], Title> = {
  '5k': { text: 'congrats', isOnDark: true },
  '10k': { text: 'congrats', isOnDark: true },
  perfect_week: { text: 'perfect_week', isOnDark: false },
  first_run: { text: 'streak', isOnDark: false },
  streak_lower: { text: 'streak', isOnDark: false },
  streak_higher: { text: 'streak', isOnDark: true },
};
