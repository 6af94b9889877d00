import { useDispatch, useSelector } from 'react-redux';
import { MissingCard } from '@/components';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { Routes } from '@/navigation/routes';

/** In place of the weeks of a plan that could not be fetched. */
export function MissingPlan() {
  const dispatch = useDispatch();
  const { loading } = useSelector(selectors.ui.getOnSync.workouts);
  return (
    <MissingCard
      text="unexpected_rp"
      isLoading={loading}
      onRetry={() => dispatch(actions.app.refreshHome([Routes.PlanTab]))}
    />
  );
}
