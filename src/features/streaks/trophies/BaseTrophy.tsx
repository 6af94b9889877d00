import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Svg } from 'react-native-svg';
import { height, width } from '@/theme/screen';
import { createTrophyFromType } from '../createTrophyFromType';
import { TiltingView } from './TiltingView';
import { getTrophySize, TrophyDrawing } from './TrophyDrawing';

export const BaseTrophySizes = {
  /** On pages and in the sheet, where it can be turned by hand. */
  DEFAULT: 1,
  /** In the rows of a list. */
  SMALL: 2,
} as const;
export type BaseTrophySizes = (typeof BaseTrophySizes)[keyof typeof BaseTrophySizes];

interface BaseTrophyProps {
  /** The key of an achievement. For any other key, the goal decides which trophy it is. */
  type: string;
  goal?: number;
  size?: BaseTrophySizes;
}

/** The trophy of an achievement. Screen readers skip it, since the texts beside it say what it stands for. */
export const BaseTrophy = memo(function BaseTrophy({
  type,
  goal,
  size = BaseTrophySizes.DEFAULT,
}: BaseTrophyProps) {
  const trophy = createTrophyFromType(type, goal);
  const drawn = getTrophySize(trophy);
  const isSmall = size === BaseTrophySizes.SMALL;
  const scale = isSmall ? smallScale : pageScale;
  const drawing = (
    <Svg
      aria-hidden
      width={drawn.width * scale}
      height={drawn.height * scale}
      style={[styles.drawing]}
      viewBox={`0 0 ${drawn.width} ${drawn.height}`}
    >
      <TrophyDrawing trophy={trophy} />
    </Svg>
  );
  return isSmall ? <View style={styles.place}>{drawing}</View> : <TiltingView>{drawing}</TiltingView>;
});

const smallScale = 0.28;

/** On small phones, trophies and the words above them leave room for the texts and buttons below. */
export const pageScale = Math.min(width / 390, height / 760, 1);

const styles = StyleSheet.create({
  // The drawing is larger than this place. It stands out by the same on all sides.
  place: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
  // In a browser, it would shrink to fit.
  drawing: { flexShrink: 0 },
});
