import { StyleSheet } from 'react-native';
import {
  Column,
  IconButton,
  IconButtonSizes,
  IconButtonTypes,
  IconPlay,
  Row,
  Text,
  TouchableVibration,
} from '@/components';
import { theme } from '@/theme/theme';

interface WorkoutPickerCardProps {
  title: string;
  subtitle: string;
  /** The one that is up next. */
  isHighlighted: boolean;
  isBusy: boolean;
  onPress: () => void;
  testID: string;
  buttonTestID: string;
}

/** Something to start from the Run tab. A press anywhere on the card is one on its button. */
export function WorkoutPickerCard({
  title,
  subtitle,
  isHighlighted,
  isBusy,
  onPress,
  testID,
  buttonTestID,
}: WorkoutPickerCardProps) {
  const color = isHighlighted ? 'grey0' : undefined;
  return (
    <Row alignCenter style={[styles.card, isHighlighted && styles.highlighted]}>
      <TouchableVibration
        aria-hidden
        disabled={isBusy}
        onPress={onPress}
        testID={testID}
        style={StyleSheet.absoluteFill}
      />
      <Column flex={1} style={styles.texts}>
        <Text type="title_S" colorKey={color ?? 'grey100'}>
          {title}
        </Text>
        <Text type="label_M_Em" colorKey={color ?? 'grey75'}>
          {subtitle}
        </Text>
      </Column>
      <IconButton
        label={title}
        icon={IconPlay}
        type={isHighlighted ? IconButtonTypes.QUINARY : IconButtonTypes.PRIMARY}
        size={IconButtonSizes.X48}
        isLoading={isBusy}
        onPress={onPress}
        testID={buttonTestID}
      />
    </Row>
  );
}

const styles = StyleSheet.create({
  card: { padding: 16, backgroundColor: theme.colors.grey0 },
  highlighted: { backgroundColor: theme.colors.primary75 },
  texts: { gap: 4, pointerEvents: 'none' },
});
