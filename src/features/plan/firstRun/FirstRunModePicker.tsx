import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  CellFrame,
  Icon,
  IconActivityRun,
  IconActivityWalk,
  IconChevronRight,
  IconSizes,
  PressableVibration,
  Row,
  Text,
} from '@/components';
import { GrowthbookAttributes } from '@/constants/features';
import { RunTypes } from '@/constants/workout';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { isSmallHeight } from '@/theme/screen';
import { theme } from '@/theme/theme';
import { formatDurationFromSeconds } from '@/utils/durations';

interface FirstRunModePickerProps {
  onChooseMode?: (mode: RunTypes) => void;
  selected?: RunTypes;
  style?: StyleProp<ViewStyle>;
}

/** Asks whether the person wants to run or to walk. */
export function FirstRunModePicker({ onChooseMode, selected, style }: FirstRunModePickerProps) {
  const t = useText('planView');
  const dispatch = useDispatch();
  const choose = (mode: RunTypes) => {
    dispatch(actions.firstRun.updateRunType(mode));
    onChooseMode?.(mode);
    dispatch(actions.experiments.addAttribute(GrowthbookAttributes.PICKED_FIRST_RUN_TYPE, mode));
  };
  return (
    <CellFrame style={style}>
      <Row>
        <Mode mode={RunTypes.RUN} isSelected={selected === RunTypes.RUN} onChoose={choose} />
        <Mode mode={RunTypes.WALK} isSelected={selected === RunTypes.WALK} onChoose={choose} />
        <View style={styles.divider}>
          <View style={[styles.line, selected && styles.strongLine]} />
          <Text type="label_M" colorKey="grey75" uppercase>
            {t('common:or')}
          </Text>
          <View style={[styles.line, selected && styles.strongLine]} />
        </View>
      </Row>
    </CellFrame>
  );
}

interface ModeProps {
  mode: RunTypes;
  isSelected: boolean;
  onChoose: (mode: RunTypes) => void;
}

function Mode({ mode, isSelected, onChoose }: ModeProps) {
  const t = useText('planView');
  const { loading } = useSelector(selectors.ui.getOnSync.firstRun);
  const duration = formatDurationFromSeconds(useSelector(selectors.firstRun.getFirstRunDuration));
  const isRun = mode === RunTypes.RUN;
  return (
    <PressableVibration
      aria-label={`${t(mode)}, ${duration}`}
      aria-pressed={isSelected}
      // Phones don't know `aria-pressed`.
      accessibilityState={{ selected: isSelected }}
      disabled={loading}
      onPress={() => onChoose(mode)}
      testID={`button_chooseMode_${mode}`}
      style={[styles.mode, isSelected && styles.selected, isSelected && (isRun ? styles.left : styles.right)]}
    >
      <Icon icon={isRun ? IconActivityRun : IconActivityWalk} size={IconSizes.X48} />
      <Text type="text_L_Em">{t(mode)}</Text>
      <Row alignCenter>
        <Text type="text_S" colorKey="grey75">
          {duration}
        </Text>
        <Icon icon={IconChevronRight} color="grey50" size={IconSizes.X16} />
      </Row>
    </PressableVibration>
  );
}

const edge = 2;

const styles = StyleSheet.create({
  mode: {
    flex: 1,
    alignItems: 'center',
    gap: 8,
    paddingVertical: isSmallHeight ? 16 : 24,
    paddingHorizontal: 8,
    borderWidth: edge,
    borderColor: theme.colors.backgroundTransparent,
  },
  selected: { borderColor: theme.colors.primary75 },
  // The frame of the selected half has three sides. The divider is the fourth.
  left: { borderRightWidth: 0, paddingRight: 8 + edge, borderTopLeftRadius: 12, borderBottomLeftRadius: 12 },
  right: {
    borderLeftWidth: 0,
    paddingLeft: 8 + edge,
    borderTopRightRadius: 12,
    borderBottomRightRadius: 12,
  },
  divider: { ...StyleSheet.absoluteFill, alignItems: 'center', gap: 8, pointerEvents: 'none' },
  line: { flex: 1, width: 1, backgroundColor: theme.colors.grey10 },
  strongLine: { width: edge, backgroundColor: theme.colors.primary75 },
});
