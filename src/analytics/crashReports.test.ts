import { configureStore } from '@reduxjs/toolkit';
import { addIntegration, startSpan } from '@sentry/react-native';
import { screenshotIntegration } from '@sentry/react-native/dist/js/integrations/screenshot';
import { afterAll, expect, it, vi } from 'vitest';
import { actions } from '@/core/actions';
import { reducers } from '@/core/rootState';
import { crashApp } from '../../test/phone/uncaughtErrors';
import { Analytics } from './Analytics';
import { crashReportEnhancer } from './crashReportEnhancer';

/**
 * Receives crash reports in place of the service. It has to run before the app's code is loaded, because its address is
 * one of the settings.
 */
const service = await vi.hoisted(async () => {
  const { createServer } = await import('node:http');
  const reports: string[] = [];
  const server = createServer(async (request, response) => {
    reports.push((await request.toArray()).join(''));
    response.end('{}');
  });
  await new Promise<void>((resolve) => {
    server.listen(0, '127.0.0.1', resolve);
  });
  const address = `127.0.0.1:${Object(server.address()).port}`;
  process.env.EXPO_PUBLIC_SENTRY_DSN = `http://0123456789abcdef0123456789abcdef@${address}/1`;
  const reportOf = (error: string) => reports.find((report) => report.includes(`"value":"${error}"`)) ?? '';
  return { reports, reportOf, address, close: () => server.close() };
});
afterAll(() => service.close());

// The service's client for phones only works on a phone. The one for browsers, which does most of its work, takes its
// place.
vi.mock('@sentry/react-native', async () => ({
  ...(await import('@sentry/browser')),
  reactNavigationIntegration: () => ({ name: 'Navigation' }),
}));

vi.mock('@sentry/react-native/dist/js/wrapper', () => ({
  NATIVE: { captureScreenshot: async () => [{ filename: 'screenshot.png', data: 'secret' }] },
}));

it('tells what the app did before a crash, but none of the data', async () => {
  const store = configureStore({
    reducer: reducers,
    enhancers: (defaults) => defaults().concat(crashReportEnhancer),
  });
  // Only some measurements are sent, chosen at random. With 0, all of them are.
  vi.spyOn(Math, 'random').mockReturnValue(0);
  vi.spyOn(console, 'info').mockReturnValue();
  Analytics.init();
  store.dispatch(actions.session.setSessionToken('secret', 'secret'));
  store.dispatch(actions.freeRun.setTime(1));
  Analytics.maybeLogCustomEvent('Run_Saved', { place: 'secret' });
  Analytics.maybeSetUserProperties({ main_goal: 'fitness' });
  Analytics.maybeSetUserId('T-1', 'secret@example.org');
  Analytics.maybeSetUserProperty('locale', 'en');

  await crashApp(new Error('Broken at the start'));
  await vi.waitFor(() => expect(service.reportOf('Broken at the start')).toBeTruthy());

  addIntegration(screenshotIntegration());
  await fetch(`http://${service.address}/elevation?locations=secret`);
  console.info('secret');
  Analytics.maybeReportException(new Error('Broken later'));
  await vi.waitFor(() => expect(service.reportOf('Broken later')).toBeTruthy());

  const attributes = {
    url: 'https://maps.example.com/elevation?locations=secret',
    'http.query': '?locations=secret',
  };
  startSpan({ name: 'Run saved' }, () => startSpan({ name: 'Elevation', attributes }, () => {}));
  await vi.waitFor(() =>
    expect(service.reports.join()).toContain('"url":"https://maps.example.com/elevation"'),
  );

  const report = JSON.parse(service.reportOf('Broken later').split('\n')[2] ?? '');
  expect(report.breadcrumbs).toMatchObject([
    { category: 'action', message: 'session/setSessionToken' },
    { category: 'user-event', message: 'Run_Saved' },
    { category: 'sentry.event' },
    { category: 'fetch', data: { url: `http://${service.address}/elevation` } },
  ]);
  expect(report.user.id).toBe('T-1');
  expect(report.contexts.userProperties).toEqual({ main_goal: 'fitness', locale: 'en' });
  expect(service.reports.join()).not.toContain('secret');

  Analytics.maybeLogOutUser();
  Analytics.maybeReportException(new Error('Broken for the next person'));
  await vi.waitFor(() => expect(service.reportOf('Broken for the next person')).toBeTruthy());
  const next = service.reportOf('Broken for the next person');
  expect([next.includes('T-1'), next.includes('fitness')]).toEqual([false, false]);

  for (const fault of ['again', 'between', 'again', 'at last'])
    Analytics.maybeReportException(new Error(fault));
  await vi.waitFor(() => expect(service.reportOf('at last')).toBeTruthy());
  expect(service.reports.filter((report) => report.includes('"value":"again"'))).toHaveLength(1);
});
