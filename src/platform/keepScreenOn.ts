import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';

let holders = 0;

/** Keeps the screen on until the returned function is called. A browser may refuse that, for example to save power. */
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
