import type { ReactNode } from 'react';
import * as iconNames from '@/components/icons/iconNames';

/**
 * Takes the place of the component kit in tests of what a screen does. Every component is there. It shows its texts
 * without any design, and if it can be pressed, it is a button that has the label as its title.
 *
 *   vi.mock('@/components', async () => (await import('…/test/plainKit')).plainKit());
 *
 * If a test needs a component to do something else, it passes its own.
 */
export const plainKit = (own: object = {}): object =>
  new Proxy<Record<string | symbol, unknown>>(
    { ...iconNames, ...own },
    {
      has: () => true,
      get: (kit, name) => (name in kit || typeof name === 'symbol' ? kit[name] : makeUp(name)),
    },
  );

/** The name tells what is needed: "useTheme" is a hook, "ButtonTypes" a table, "Button" a component. */
function makeUp(name: string) {
  if (name === 'then') return undefined;
  if (name.startsWith('use')) return () => undefined;
  if (name === name.toUpperCase()) return 0;
  return /(Types|Sizes)$/.test(name) ? namesOfThemselves : PlainPiece;
}

const namesOfThemselves = new Proxy({}, { get: (_, name) => name });

interface PieceProps {
  label?: string;
  title?: string;
  body?: string;
  trail?: string;
  selected?: string;
  disabled?: boolean;
  isLoading?: boolean;
  children?: ReactNode;
  CustomImageComponent?: ReactNode;
  onPress?: () => void;
  onBack?: () => void;
  onGoBack?: () => void;
  rightName?: string;
  onPressRight?: () => void;
}

function PlainPiece({
  label,
  title,
  onPress,
  onBack,
  onGoBack,
  rightName,
  onPressRight,
  ...rest
}: PieceProps) {
  const { body, trail, selected, disabled, isLoading, children, CustomImageComponent } = rest;
  const goBack = onBack ?? onGoBack;
  return (
    <>
      {CustomImageComponent}
      {goBack && <button type="button" title="Back" onClick={goBack} />}
      {onPressRight && <button type="button" title={rightName} onClick={onPressRight} />}
      {onPress ? (
        <button type="button" title={label ?? title} disabled={disabled || isLoading} onClick={onPress}>
          {trail}
        </button>
      ) : (
        title && `${title}. `
      )}
      {body}
      {selected}
      {children}
    </>
  );
}
