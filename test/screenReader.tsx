import type { ViewProps } from 'react-native';

/**
 * A `View` as a phone's screen reader finds it: each of its actions is a button with the action's name as its title.
 * Browsers have no such actions.
 *
 *   vi.mock('react-native', async (load) => ({ ...(await load<object>()), ...(await import('…/test/screenReader')) }));
 */
export function View({ accessibilityActions, onAccessibilityAction, children }: ViewProps) {
  const perform = onAccessibilityAction as ((event: object) => void) | undefined;
  return (
    <>
      {accessibilityActions?.map(({ name }) => (
        <button
          key={name}
          type="button"
          title={name}
          onClick={() => perform?.({ nativeEvent: { actionName: name } })}
        />
      ))}
      {children}
    </>
  );
}
