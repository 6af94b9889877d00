import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let holders = 0;

/** Until the returned function is called. A browser may refuse, to save power for one, and nothing can be done then. */
export function keepScreenOn(): () => void {
  holders += 1;
  const holder = String(holders);
  const isOn = activateKeepAwakeAsync(holder).then(
    () => true,
    () => false,
  );
  return () => {
    isOn.then((wasOn) => (wasOn ? deactivateKeepAwake(holder) : undefined));
  };
}
