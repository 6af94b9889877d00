import { createContext, type ReactNode, useContext, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { useBackPress } from '@/components/sheet/useBackPress';
import { useDialogFocus } from '@/components/sheet/useDialogFocus';

interface ModalLayerProps {
  /** What a screen reader says when the layer opens. */
  label?: string;
  /** Called when the back button is pressed. Without it, the button does nothing, not even on the screens below. */
  onBack?: () => void;
  children: ReactNode;
}

/**
 * A layer over the screens, and over the layers that were opened before. Only the topmost layer can be reached by a
 * screen reader, the keyboard and the back button.
 */
export function ModalLayer({ label, onBack, children }: ModalLayerProps) {
  const isInScreen = useContext(InScreens);
  const [layer] = useState<Layer>({ isInScreen });
  const open = useLayers();
  const isCovered = open.includes(layer) && open.at(-1) !== layer;
  useEffect(() => {
    change([...layers, layer]);
    return () => change(layers.filter((other) => other !== layer));
  }, [layer]);
  const dialog = useDialogFocus(onBack);

  useBackPress(onBack);

  return (
    <View
      ref={dialog}
      collapsable={false}
      {...(label && { role: 'dialog', 'aria-modal': true, 'aria-label': label })}
      aria-hidden={isCovered}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}

/**
 * Holds all screens. A screen reader can't reach them while a layer covers them, unless a screen has drawn that layer
 * itself.
 */
export function CoveredScreens({ children }: { children: ReactNode }) {
  const isCovered = useIsCovered();
  return (
    <View collapsable={false} aria-hidden={isCovered} style={styles.screens}>
      <InScreens value={true}>{children}</InScreens>
    </View>
  );
}

/** Whether a layer covers all screens. Those that a screen draws itself don't count. */
export const useIsCovered = () => useLayers().some(({ isInScreen }) => !isInScreen);

export const useIsAnyLayerOpen = () => useLayers().length > 0;

/**
 * For a screen that draws its own dialogs: holds everything else on that screen. While such a dialog is open, a screen
 * reader can't reach what is in here.
 */
export function BeneathDialogs({ children }: { children: ReactNode }) {
  const isCovered = useLayers().some(({ isInScreen }) => isInScreen);
  return (
    <View collapsable={false} aria-hidden={isCovered} style={styles.screens}>
      {children}
    </View>
  );
}

const InScreens = createContext(false);

interface Layer {
  /**
   * True if a screen has drawn the layer itself. The screens can't be hidden then, because the layer would be hidden
   * with them.
   */
  isInScreen: boolean;
}

let layers: readonly Layer[] = [];
const listeners = new Set<() => void>();

function change(newLayers: readonly Layer[]) {
  layers = newLayers;
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

const getLayers = () => layers;
export const isAnyLayerOpen = () => layers.length > 0;
const useLayers = () => useSyncExternalStore(subscribe, getLayers, getLayers);

const styles = StyleSheet.create({
  screens: { flex: 1 },
});
