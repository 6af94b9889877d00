import { useEffect, useRef, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import {
  type CustomBottomSheetHandle,
  type HomeTabHandle,
  HomeTabWrapper,
  PaginatedContainer,
  type PaginatedContainerHandle,
  SegmentBar,
} from '@/components';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { GetMealPlan } from '@/features/nutrition/mealPlan/GetMealPlan';
import { MealPlan } from '@/features/nutrition/mealPlan/MealPlan';
import { getPlanState, PlanStates } from '@/features/nutrition/mealPlan/planState';
import { NutritionSourceData } from '@/features/nutrition/nutritionSources';
import { ShoppingList } from '@/features/nutrition/shopping/ShoppingList';
import { useText } from '@/locales';
import { useInFront } from '@/navigation/useInFront';
import { SourcesSheet } from '@/overlays/SourcesSheet';
import { theme } from '@/theme/theme';

const EatFiltersTypes = { MEALPLAN: 'mealPlan', SHOPPINGLIST: 'shoppinglist' } as const;

const eatSegments = [
  { key: EatFiltersTypes.MEALPLAN, label: 'nutrition:mealPlan' },
  { key: EatFiltersTypes.SHOPPINGLIST, label: 'shoppingList:shoppingList' },
];

/** The meal plan and its shopping list. Without a plan, the card from which people can get one. */
export function EatView() {
  const t = useText('tabs');
  const { loading, metadata } = useSelector(selectors.ui.getOnSync.nutrition);
  const isProfileDue = useSelector(selectors.ui.getOnSync.userRefresh).loading;
  const isPlanDue = useSelector(getPlanState) === PlanStates.SHOWN;
  const hasPlan = useSelector(selectors.nutrition.getMeals) !== undefined && isPlanDue;
  const hasList = useSelector(selectors.nutrition.getShoppingListValidKeys) !== undefined;
  const scrollValue = useSharedValue(0);
  const frame = useRef<HomeTabHandle>(null);
  const pager = useRef<PaginatedContainerHandle>(null);
  const sources = useRef<CustomBottomSheetHandle>(null);
  const [page, setPage] = useState<string>(EatFiltersTypes.MEALPLAN);
  useFreshPlan();

  const choosePage = (key: string) => {
    if (key === EatFiltersTypes.SHOPPINGLIST) {
      Analytics.maybeLogCustomEvent(AnalyticsEvents.SHOPPING_TAB_OPEN);
    }
    pager.current?.focusOnKey(key);
    setPage(key);
    // Both pages share the tab's scroll view, so the new one has to be shown from its top.
    frame.current?.scrollTo(0);
  };
  const openSources = () => sources.current?.open();
  const hasPages = hasPlan && hasList;
  return (
    <>
      <HomeTabWrapper
        ref={frame}
        title={t('EatFlow')}
        isLoading={(loading && !metadata.isSilent) || (isProfileDue && !hasPlan)}
        scrollValue={scrollValue}
        transparentBackground
        StickyTopComponent={
          hasPages && <SegmentBar options={eatSegments} selected={page} onSelected={choosePage} />
        }
      >
        {!hasPlan && <GetMealPlan />}
        {hasPlan && !hasList && <MealPlan onOpenSources={openSources} />}
        {hasPages && (
          <PaginatedContainer ref={pager} onPageFocus={(key = EatFiltersTypes.MEALPLAN) => setPage(key)}>
            <MealPlan pageKey={EatFiltersTypes.MEALPLAN} onOpenSources={openSources} />
            <ShoppingList pageKey={EatFiltersTypes.SHOPPINGLIST} />
          </PaginatedContainer>
        )}
      </HomeTabWrapper>
      <SourcesSheet ref={sources} entries={NutritionSourceData} footerSize={theme.footerSmall} />
    </>
  );
}

/** A tablet can lie in the kitchen for hours, while somebody names an allergy on their phone. */
function useFreshPlan() {
  const dispatch = useDispatch();
  const isInFront = useInFront();
  useEffect(() => {
    if (!isInFront) return undefined;
    const refresh = () => {
      dispatch(actions.nutrition.setOutdated());
      dispatch(actions.nutrition.refreshDay());
    };
    const timer = setInterval(refresh, 15 * 60_000);
    return () => clearInterval(timer);
  }, [isInFront, dispatch]);
}
