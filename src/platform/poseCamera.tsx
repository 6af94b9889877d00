import { Asset } from 'expo-asset';
import { readAsStringAsync } from 'expo-file-system/legacy';
import { useCallback, useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { WebView } from 'react-native-webview';
import page from '../assets/stepCounter.html';
import type { PoseCamera, PoseCameraProps } from './poseCamera.types';
import { useStepCounterPage } from './stepCounter/useStepCounterPage';

export type { StepCount, StepCounterReport } from './stepCounter/messages';

/** An iPhone gives its camera only to pages from https. This address makes the page one; nothing is loaded from it. */
const baseUrl = 'https://localhost/';

let heldPage: Promise<string> | undefined;

function readPage() {
  heldPage ??= Asset.fromModule(page)
    .downloadAsync()
    .then(({ localUri }) => readAsStringAsync(localUri ?? ''));
  return heldPage;
}

function forgetPage() {
  heldPage = undefined;
}

function View(props: PoseCameraProps) {
  const { onReport } = props;
  const view = useRef<WebView>(null);
  const [html, setHtml] = useState<string>();
  const send = useCallback(
    (order: string) => view.current?.injectJavaScript(`window.postMessage(${JSON.stringify(order)}); true`),
    [],
  );
  const handleMessage = useStepCounterPage(props, send);
  const fail = useCallback(() => onReport({ type: 'failed' }), [onReport]);
  useEffect(() => {
    readPage().then(setHtml, fail);
  }, [fail]);

  if (!html) return null;
  return (
    <WebView
      ref={view}
      source={{ html, baseUrl }}
      mediaCapturePermissionGrantType="grant"
      allowsInlineMediaPlayback
      mediaPlaybackRequiresUserAction={false}
      scrollEnabled={false}
      onMessage={({ nativeEvent }) => handleMessage(nativeEvent.data)}
      // The system closes a page that needs too much memory.
      onContentProcessDidTerminate={fail}
      onRenderProcessGone={fail}
      importantForAccessibility="no-hide-descendants"
      style={styles.view}
    />
  );
}

export const poseCamera: PoseCamera = {
  prepare: async () => {
    await readPage().catch(forgetPage);
  },
  cleanUp: async () => forgetPage(),
  View,
};

const styles = StyleSheet.create({ view: { backgroundColor: 'transparent' } });
