import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  Column,
  Icon,
  IconButton,
  IconButtonSizes,
  IconButtonTypes,
  IconCheckmark,
  IconPlay,
  IconSizes,
  Row,
  Text,
  TouchableVibration,
} from '@/components';
import { joinLabels } from '@/components/listItems/joinLabels';
import { theme } from '@/theme/theme';

interface WorkoutPickerCardProps {
  title: string;
  subtitle: string;
  /** Whether this is what the person should do next. */
  isHighlighted: boolean;
  /** True if the workout is done. A press still opens it, but there is no button to start it. */
  isCompleted?: boolean;
  isBusy: boolean;
  onPress: () => void;
  testID: string;
  buttonTestID: string;
  /** Shown above the texts. */
  children?: ReactNode;
}

/** A workout that can be started from the Run tab. The whole card can be pressed, not only its button. */
export function WorkoutPickerCard({
  title,
  subtitle,
  isHighlighted,
  isCompleted = false,
  isBusy,
  onPress,
  testID,
  buttonTestID,
  children,
}: WorkoutPickerCardProps) {
  const color = isHighlighted ? 'grey0' : undefined;
  const name = isCompleted
    ? { 'aria-label': joinLabels(title, subtitle) }
    : ({ 'aria-hidden': true } as const);
  return (
    <View style={[styles.card, isCompleted && styles.completed, isHighlighted && styles.highlighted]}>
      <TouchableVibration
        {...name}
        disabled={isBusy}
        onPress={onPress}
        testID={testID}
        style={StyleSheet.absoluteFill}
      />
      {children}
      <Row alignCenter style={styles.row}>
        <Column flex={1} aria-hidden={isCompleted} style={styles.texts}>
          <Text type="title_S" colorKey={color ?? 'grey100'}>
            {title}
          </Text>
          <Row alignCenter style={styles.subtitle}>
            <Text type="label_M_Em" colorKey={color ?? 'grey75'}>
              {subtitle}
            </Text>
            {isCompleted && <Icon icon={IconCheckmark} size={IconSizes.X16} />}
          </Row>
        </Column>
        {!isCompleted && (
          <IconButton
            label={title}
            icon={IconPlay}
            type={isHighlighted ? IconButtonTypes.QUINARY : IconButtonTypes.PRIMARY}
            size={IconButtonSizes.X48}
            isLoading={isBusy}
            onPress={onPress}
            testID={buttonTestID}
          />
        )}
      </Row>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12, padding: 16, backgroundColor: theme.colors.foreground },
  completed: { backgroundColor: theme.colors.grey10 },
  highlighted: { backgroundColor: theme.colors.primary75 },
  row: { gap: 16, pointerEvents: 'box-none' },
  texts: { gap: 4, pointerEvents: 'none' },
  subtitle: { gap: 4 },
});
