import { registerRootComponent } from 'expo';
import { useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { locale } from '@/locales';
import { loadFonts } from '@/theme/fonts';
import { Contents } from './Contents';
import * as pages from './pages';

/** The component kit in each of its kinds, sizes and states, one page a family, at `?language=de#/<family>`. */
function Gallery() {
  const hash = useSyncExternalStore(onHashChange, () => location.hash);
  const [isReady, setIsReady] = useState(false);
  useEffect(() => {
    const language = new URLSearchParams(location.search).get('language') ?? 'en';
    Promise.all([loadFonts(), locale.changeLanguage(language)]).then(() => setIsReady(true));
  }, []);

  const family = hash.replace('#/', '');
  const Page = Object.entries(pages).find(([name]) => name === family)?.[1];
  return (
    <GestureHandlerRootView style={styles.frame} role="main">
      {isReady && (Page ? <Page /> : <Contents families={Object.keys(pages)} />)}
    </GestureHandlerRootView>
  );
}

function onHashChange(listener: () => void) {
  addEventListener('hashchange', listener);
  return () => removeEventListener('hashchange', listener);
}

const styles = StyleSheet.create({
  frame: { flex: 1 },
});

registerRootComponent(Gallery);
