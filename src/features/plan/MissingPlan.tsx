import { useDispatch, useSelector } from 'react-redux';
import { MissingCard } from '@/components';
import { actions } from '@/core/actions';
import { Routes } from '@/navigation/routes';
import { isPlanOnItsWay } from './isPlanOnItsWay';

/** Shown instead of the weeks of a plan if the plan could not be fetched. */
export function MissingPlan() {
  const dispatch = useDispatch();
  return (
    <MissingCard
      text="unexpected_rp"
      isLoading={useSelector(isPlanOnItsWay)}
      onRetry={() => dispatch(actions.app.refreshHome([Routes.PlanTab]))}
    />
  );
}
