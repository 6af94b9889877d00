import { act, type Ref, useImperativeHandle } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, it, vi } from 'vitest';
import { type StepCounterReport, writeReport } from './stepCounter/messages';

// This file can't name "happy-dom" as its environment: there, the page that counts steps would have to be built first.
await vi.hoisted(async () => {
  const { builtinEnvironments } = await import('vitest/runtime');
  await builtinEnvironments['happy-dom'].setup(globalThis, {});
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
});

interface View {
  ref: Ref<{ injectJavaScript: (code: string) => void }>;
  source: { html: string; baseUrl: string };
  onMessage: (event: { nativeEvent: { data: string } }) => void;
  onContentProcessDidTerminate: () => void;
}
/** A phone's view of a web page. The page reads each order as JSON, and only gets the camera if it comes from https. */
const phone = vi.hoisted(() => ({ view: {} as View, orders: [] as object[] }));

vi.mock('react-native-webview', () => ({
  WebView(view: View) {
    phone.view = view;
    const page = { postMessage: (order: string) => void phone.orders.push(JSON.parse(order)) };
    useImperativeHandle(view.ref, () => ({
      injectJavaScript: (code) => void new Function('window', code)(page),
    }));
    return null;
  },
}));
vi.mock('../assets/stepCounter.html', () => ({ default: 1 }));
vi.mock('expo-asset', () => ({
  Asset: { fromModule: () => ({ downloadAsync: async () => ({ localUri: 'file:///page.html' }) }) },
}));
vi.mock('expo-file-system/legacy', () => ({ readAsStringAsync: async () => '<video>' }));

it('the app talks with the page that counts steps on a phone', async () => {
  // Without the ".js", the module for browsers would be loaded in its place.
  const { poseCamera } = await import('./poseCamera.js');
  const reports: StepCounterReport[] = [];
  const report = (next: StepCounterReport) => void reports.push(next);
  const root = createRoot(document.createElement('div'));
  const draw = (isCounting: boolean) =>
    act(async () =>
      root.render(<poseCamera.View mode="repetitions" isCounting={isCounting} onReport={report} />),
    );
  const tell = (message: Parameters<typeof writeReport>[0]) =>
    act(async () => phone.view.onMessage({ nativeEvent: { data: writeReport(message) } }));

  await draw(false);
  expect(phone.view.source).toEqual({ html: '<video>', baseUrl: expect.stringMatching(/^https:/) });
  await tell({ type: 'ready' });
  await draw(true);
  expect(phone.orders).toEqual([false, true].map((isCounting) => ({ mode: 'repetitions', isCounting })));

  await tell({ type: 'lost' });
  await act(async () => phone.view.onContentProcessDidTerminate());
  expect(reports).toEqual([{ type: 'lost' }, { type: 'failed' }]);
  await act(async () => root.unmount());
});
