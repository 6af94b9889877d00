import { memo, useMemo } from 'react';
import type { ActionBarTypes } from '@/components/bars/Action';
import { ActionBar } from '@/components/bars/ActionBar';
import type { NutritionStatus } from '@/constants/nutrition';
import type { TextKey } from '@/locales';

interface MealStatusOption {
  status: NutritionStatus;
  label: TextKey;
}

interface MealStatusSelectorProps {
  /** What can be done with the meal today; without any the bar stays empty. */
  options?: readonly MealStatusOption[] | null;
  type?: ActionBarTypes;
  /**
   * The meal's name, for people who don't see which meal the buttons belong to. Not needed on the meal's own screen.
   */
  context?: string;
  /** While the status of this meal is on its way to the server. */
  isLoading?: boolean;
  onSelect: (status: NutritionStatus) => void;
}

/** Logs, skips or exchanges a meal. */
export const MealStatusSelector = memo(function MealStatusSelector({
  options,
  type,
  context,
  isLoading,
  onSelect,
}: MealStatusSelectorProps) {
  const actions = useMemo(() => options?.map(({ label }) => ({ key: label })) ?? [], [options]);
  return (
    <ActionBar
      type={type}
      options={actions}
      context={context}
      isLoading={isLoading}
      onSelected={(_, index) => {
        const option = options?.[index];
        if (option) onSelect(option.status);
      }}
    />
  );
});
