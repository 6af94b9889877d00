import { memo } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { PressableVibration } from '@/components/buttons/pressables';
import { CheckBox } from '@/components/controls/CheckBox';
import { spaceKey } from '@/components/controls/spaceKey';
import { RemoteImage } from '@/components/media/RemoteImage';
import { theme } from '@/theme/theme';
import type { TarvoPhoto } from '@/utils/getTarvoPhoto';
import { joinLabels } from './joinLabels';
import { ListItemBody } from './ListItemBody';

interface TaskListItemProps {
  title: string;
  subtitle?: string;
  image?: TarvoPhoto | null;
  isCompleted?: boolean;
  isDisabled?: boolean;
  /** Called with the state before the press. */
  onPress?: (isCompleted: boolean) => void;
  testID?: string;
}

/** A task to tick off. The phone vibrates when it is ticked, but not when the tick is taken away. */
export const TaskListItem = memo(function TaskListItem({
  title,
  subtitle,
  image,
  isCompleted = false,
  isDisabled = false,
  onPress,
  testID,
}: TaskListItemProps) {
  return (
    <PressableVibration
      {...spaceKey}
      role="checkbox"
      aria-label={joinLabels(title, subtitle)}
      aria-checked={isCompleted}
      disabled={isDisabled}
      disableVibration={isCompleted}
      onPress={() => onPress?.(isCompleted)}
      testID={testID}
      style={styles.row}
    >
      {({ pressed }) => (
        <>
          <Animated.View style={[StyleSheet.absoluteFill, shade.layer, { opacity: pressed ? 1 : 0 }]} />
          {image && <RemoteImage source={image} style={styles.image} />}
          <ListItemBody title={title} subtitle={subtitle} />
          <CheckBox isCircular isActive={isCompleted} isDisabled={isDisabled} />
        </>
      )}
    </PressableVibration>
  );
});

const shade = css.create({
  layer: {
    backgroundColor: theme.colors.primary10,
    transitionProperty: 'opacity',
    transitionDuration: 70,
  },
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: 12, paddingHorizontal: 16 },
  image: { width: 32, height: 32, borderRadius: 96, marginRight: 16 },
});
