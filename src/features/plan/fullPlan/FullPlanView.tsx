import { useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { useSelector } from 'react-redux';
import {
  ActionBar,
  ActionBarTypes,
  CellWrapper,
  FLOATING_BAR_ROOM,
  FloatingBar,
  HandledScrollView,
  MenuListItem,
  RegularHeader,
} from '@/components';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { theme } from '@/theme/theme';
import { getRunnersLevel } from '../getRunnersLevel';
import { isPlanOnItsWay } from '../isPlanOnItsWay';
import { MissingPlan } from '../MissingPlan';
import { usePlanSelection } from '../selection/usePlanSelection';
import { CurrentWeeks } from './CurrentWeeks';
import { useFullWorkoutsPlanMenuItems } from './useFullWorkoutsPlanMenuItems';
import { useLevelSwitch } from './useLevelSwitch';
import { WorkoutsLevelSelector } from './WorkoutsLevelSelector';

/** All levels of the training plan, and the weeks of the runner's own. */
export function FullPlanView() {
  const scrollValue = useSharedValue(0);
  const { selectedPlan } = usePlanSelection();
  const level = useSelector(getRunnersLevel);
  const hasWeeks = Boolean(useSelector(selectors.workoutsPlan.getWorkouts)?.length);
  const isOnItsWay = useSelector(isPlanOnItsWay);
  return (
    <View style={styles.screen}>
      <RegularHeader
        title={selectedPlan?.title}
        isLoading={isOnItsWay && !hasWeeks}
        scrollValue={scrollValue}
      />
      {level === undefined ? <MissingPlan /> : <Levels currentLevel={level} scrollValue={scrollValue} />}
    </View>
  );
}

interface LevelsProps {
  currentLevel: number;
  scrollValue: SharedValue<number>;
}

function Levels({ currentLevel, scrollValue }: LevelsProps) {
  const t = useText();
  const scrollView = useRef<ScrollView>(null);
  const [otherLevel, setOtherLevel] = useState<number>();
  const focusedLevel = otherLevel ?? currentLevel;
  const menuItems = useFullWorkoutsPlanMenuItems(focusedLevel, currentLevel);
  const askToSwitch = useLevelSwitch(focusedLevel);

  const isAway = focusedLevel !== currentLevel;
  const focusOn = (level: number) => setOtherLevel(level === currentLevel ? undefined : level);
  const goBackToCurrentLevel = () => {
    focusOn(currentLevel);
    scrollView.current?.scrollTo({ y: 0 });
  };
  return (
    <>
      <HandledScrollView ref={scrollView} scrollValue={scrollValue}>
        <WorkoutsLevelSelector focusedLevel={focusedLevel} onLevelChanged={focusOn} />
        {!isAway && <CurrentWeeks />}
        <View style={[styles.menu, isAway && styles.aboveBar]}>
          <CellWrapper
            data={menuItems}
            keyExtractor={({ label }) => label}
            renderCell={({ label, openDialog, onPress }) => (
              <MenuListItem
                title={t(label, { level: focusedLevel + 1 })}
                onPress={openDialog ? askToSwitch : onPress}
                testID={`button_goTo_${label}`}
              />
            )}
          />
        </View>
      </HandledScrollView>
      <FloatingBar isShown={isAway}>
        <ActionBar
          type={ActionBarTypes.DARK}
          options={[{ key: 'workoutsFullPlan:backToCurrentLevel' }]}
          onSelected={goBackToCurrentLevel}
        />
      </FloatingBar>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  menu: { marginTop: 24, marginBottom: theme.footer },
  aboveBar: { marginBottom: FLOATING_BAR_ROOM },
});
