import type { ReactNode } from 'react';
import * as iconNames from '@/components/icons/iconNames';

/**
 * The component kit without its looks, for tests of what a screen does. Every piece is there, whatever a screen uses:
 * its texts are plain text, and what can be pressed is a button that has the label as its title.
 *
 *   vi.mock('@/components', async () => (await import('…/test/plainKit')).plainKit());
 *
 * A test hands in the pieces that it needs otherwise.
 */
export const plainKit = (own: object = {}): object =>
  new Proxy<Record<string | symbol, unknown>>(
    { ...iconNames, ...own },
    {
      has: () => true,
      get: (kit, name) => (name in kit || typeof name === 'symbol' ? kit[name] : makeUp(name)),
    },
  );

/** The kit's names tell their kind. */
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
