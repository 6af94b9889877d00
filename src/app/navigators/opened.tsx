import { type ComponentType, type MemoExoticComponent, memo, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AlertText, Button, RegularHeader, Spinner, SpinnerSizes } from '@/components';
import { useText } from '@/locales';
import { useReturningFocus } from '@/navigation/useReturningFocus';

type Screen = MemoExoticComponent<ComponentType>;
type Load = () => Promise<Screen>;

/** One function for each screen, which loads its file. */
export const screenFiles: Load[] = [];

/**
 * A screen whose code is loaded when it is opened: `opened(() => import('@/features/…/ArticleView'), 'ArticleView')`.
 * So the start of the app doesn't wait for it.
 */
export function opened<Name extends string>(
  load: () => Promise<{ readonly [Key in Name]: ComponentType }>,
  name: Name,
): ComponentType {
  /** When the screen is opened again, it is drawn at once. */
  let screen: Screen | undefined;
  const loadScreen = async () => {
    const module = await load();
    // With `memo`, because the navigator draws all its screens again whenever the tab changes.
    screen ??= memo<ComponentType>(module[name]);
    return screen;
  };
  screenFiles.push(loadScreen);
  return () => <OpenedScreen load={loadScreen} loaded={screen} />;
}

/** Without internet, a browser can't load the file. Then the screen says so, and offers to try again. */
function OpenedScreen({ load, loaded }: { load: Load; loaded?: Screen }) {
  const [Screen, setScreen] = useState(() => loaded);
  const [hasFailed, setHasFailed] = useState(false);
  useReturningFocus();
  useEffect(() => {
    if (Screen || hasFailed) return;
    let isOpen = true;
    load().then(
      (screen) => isOpen && setScreen(() => screen),
      () => isOpen && setHasFailed(true),
    );
    return () => {
      isOpen = false;
    };
  }, [Screen, hasFailed, load]);

  if (Screen) return <Screen />;
  return hasFailed ? <MissingScreen onRetry={() => setHasFailed(false)} /> : <SlowScreen />;
}

/** Most screens are loaded so fast that nobody notices. Only a slow one shows a spinner. */
function SlowScreen() {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsSlow(true), 400);
    return () => clearTimeout(timer);
  }, []);
  return (
    <View aria-busy style={styles.wait}>
      {isSlow && <Spinner size={SpinnerSizes.X32} />}
    </View>
  );
}

function MissingScreen({ onRetry }: { onRetry: () => void }) {
  const t = useText();
  return (
    <>
      <RegularHeader />
      <View style={styles.message}>
        <AlertText center>{t('exceptions:networkError')}</AlertText>
        <Button label={t('tryAgain')} onPress={onRetry} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  wait: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  message: { flex: 1, justifyContent: 'center', gap: 16, padding: 16 },
});
