import { configureStore } from '@reduxjs/toolkit';
import { expect, it } from 'vitest';
import { dispatchService } from '@/core/dispatchService';
import { createSheetService, type ShownSheet } from './createSheetService';

function start() {
  const log: string[] = [];
  const action = (type: string) => ({ type });
  dispatchService.register(
    configureStore({
      reducer: (_state = null, { type }) => {
        if (!type.startsWith('@@')) log.push(type);
        return null;
      },
    }),
  );
  let shown: ShownSheet | undefined;
  const service = createSheetService({
    draw: (sheet) => {
      shown = sheet;
    },
    slideOut: () => true,
    savePicker: () => log.push('save'),
  });
  const open = (name: string, options = {}) =>
    service.host.open({
      title: name,
      buttonActions: [false, action(`${name} yes`), action(`${name} sent`)],
      secondaryButtonCallbackOrActions: action(`${name} no`),
      cancelActions: [action(`${name} cancelled`)],
      ...options,
    });
  const handleClosed = () => shown && service.handleClosed(shown.frame);
  return { ...service, open, handleClosed, log, getShown: () => shown };
}

type Sheets = ReturnType<typeof start>;

it.each<[string, (sheets: Sheets) => void, string[]]>([
  [
    'after the primary button, the sheet is not cancelled, however it is closed',
    ({ open, pressPrimary, pressClose, handleClosed }) => {
      open('A', { closeOnPrimary: false });
      pressPrimary();
      pressClose();
      handleClosed();
    },
    ['A yes', 'A sent', 'save'],
  ],
  [
    'after the secondary button, the sheet is cancelled as soon as it has gone',
    ({ open, pressSecondary, pressPrimary, handleClosed }) => {
      open('A');
      pressSecondary();
      pressPrimary();
      handleClosed();
    },
    ['A no', 'save', 'A cancelled'],
  ],
  [
    'after the primary button, a sheet that takes the place of this one can still be cancelled',
    ({ open, pressPrimary, pressClose, handleClosed }) => {
      open('A', { closeOnPrimary: false, buttonActions: [] });
      pressPrimary();
      open('B');
      pressClose();
      handleClosed();
    },
    ['save', 'B cancelled'],
  ],
  [
    'a sheet that is opened by a choice in a list stays open',
    ({ open, chooseControlItem, pressPrimary }) => {
      open('A', { controlItemSelectCallback: () => open('B') });
      chooseControlItem('first');
      pressPrimary();
    },
    ['B yes', 'B sent'],
  ],
  [
    'a sheet ignores its buttons while it is pulled down, and not when it has come back up',
    ({ open, handlePull, pressPrimary }) => {
      open('A');
      handlePull(true);
      pressPrimary();
      handlePull(false);
      pressPrimary();
    },
    ['A yes', 'A sent'],
  ],
])('%s', (_rule, act, expected) => {
  const sheets = start();
  act(sheets);
  expect(sheets.log).toEqual(expected);
});

it('a workflow that changes or closes its sheet never changes or closes another one', () => {
  const { open, host, handleClosed, getShown, log } = start();
  open('A');
  const own = host.current();
  own.setLoading(true);
  own.update({ body: 'More' });
  expect(getShown()).toMatchObject({ isLoading: true, options: { title: 'A', body: 'More' } });
  own.close();
  open('B');
  expect(getShown()?.options.title).toBe('A');
  handleClosed();
  own.close();
  own.setLoading(true);
  own.update({ body: 'More' });
  expect(getShown()).toMatchObject({ isLoading: false, options: { title: 'B' } });
  expect(getShown()?.options.body).toBeUndefined();
  expect(log).toEqual(['save', 'A cancelled']);
});
