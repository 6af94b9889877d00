import { Tick } from '../parts/things';

export function IconWorkoutProgressCompleted() {
  return <Tick x={12} y={12} />;
}
