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
    'a yes is no cancellation, however the sheet is closed later',
    ({ open, pressPrimary, pressClose, handleClosed }) => {
      open('A', { closeOnPrimary: false });
      pressPrimary();
      pressClose();
      handleClosed();
    },
    ['A yes', 'A sent', 'save'],
  ],
  [
    'a no comes first, the cancellation once the sheet has gone',
    ({ open, pressSecondary, pressPrimary, handleClosed }) => {
      open('A');
      pressSecondary();
      pressPrimary();
      handleClosed();
    },
    ['A no', 'save', 'A cancelled'],
  ],
  [
    'a yes to the sheet before is none to the one in its place',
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
    'a choice may open the next sheet, which stays',
    ({ open, chooseControlItem, pressPrimary }) => {
      open('A', { controlItemSelectCallback: () => open('B') });
      chooseControlItem('first');
      pressPrimary();
    },
    ['B yes', 'B sent'],
  ],
  [
    'a sheet that was pulled down and caught again takes answers',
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

it('what a workflow does to its sheet never reaches another', () => {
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
