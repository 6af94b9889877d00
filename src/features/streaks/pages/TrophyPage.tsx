import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring, withTiming } from 'react-native-reanimated';
import { type PaginatedPageProps, TextPreset, TextPresetTypes } from '@/components';
import { Picture } from '@/components/images';
import { useAttention } from '@/hooks/useAttention';
import { isSmallHeight, statusBarHeight, width } from '@/theme/screen';
import { createTrophyFromType } from '../createTrophyFromType';
import { BaseTrophy, pageScale } from '../trophies/BaseTrophy';
import { TrophyTitle } from '../trophies/TrophyTitle';

interface TrophyPageProps extends PaginatedPageProps {
  type: string;
  goal?: number;
  title: string;
  text: string;
}

/** A trophy that has just been won. It grows, while the title comes in from above and the text from below. */
export function TrophyPage({ type, goal, title, text, focused = false }: TrophyPageProps) {
  const trophy = createTrophyFromType(type, goal);
  const arrival = useSharedValue(0);
  const opacity = useSharedValue(0);
  useEffect(() => {
    if (focused) arrival.value = withSpring(1, { mass: 1, stiffness: 120, damping: 12 });
    opacity.value = withTiming(focused ? 1 : 0, { duration: 1000 });
  }, [focused, arrival, opacity]);

  const trophyStyle = useAnimatedStyle(() => ({ transform: [{ scale: 0.6 + 0.4 * arrival.value }] }));
  const titleStyle = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: 70 * (arrival.value - 1) }],
  }));
  const textStyle = useAnimatedStyle(() => ({
    opacity: opacity.value,
    transform: [{ translateY: 70 * (1 - arrival.value) }],
  }));

  return (
    <>
      <View style={styles.stage}>
        <Picture image={trophy.backgrounds.default} style={styles.background} />
        <Animated.View style={[styles.title, titleStyle]}>
          <TrophyTitle trophy={trophy} />
        </Animated.View>
        <Animated.View style={trophyStyle}>
          <BaseTrophy type={type} goal={goal} />
        </Animated.View>
      </View>
      <Animated.View style={[styles.text, textStyle]}>
        <TextPreset
          type={TextPresetTypes.SPOTLIGHT_PRIMARY}
          isScreenTitle
          titleRef={useAttention(focused)}
          title={title}
          body={text}
        />
      </Animated.View>
    </>
  );
}

/** The background has a place for the trophy. The middle of that place is so many points above the lower edge. */
const middle = (width * 140) / 390;
const halfTrophy = 105 * pageScale;

const styles = StyleSheet.create({
  stage: {
    width,
    aspectRatio: 390 / 404,
    justifyContent: 'flex-end',
    alignItems: 'center',
    gap: 16,
    // The drawing of the title has some 16 empty points above its letters.
    paddingTop: statusBarHeight - 16,
    paddingBottom: middle - halfTrophy,
  },
  // Below a high status bar, it comes closer to the trophy.
  title: { flexShrink: 1 },
  background: { position: 'absolute', top: 0, left: 0, width },
  text: { marginTop: isSmallHeight ? 16 : 24, paddingHorizontal: 16, paddingBottom: 16 },
});
