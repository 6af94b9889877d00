// @vitest-environment happy-dom
import { act, createElement } from 'react';
import { createRoot } from 'react-dom/client';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { z } from 'zod';
import { phoneApp } from '../../test/phone/appState';
import { useAppFocus } from './useAppFocus';
import { useBlured } from './useBlured';
import { useForeground } from './useForeground';
import { useForegroundFromBackground } from './useForegroundFromBackground';
import { useForm } from './useForm';
import { useMountedRef } from './useMountedRef';
import { usePrevValue } from './usePrevValue';
import { useSecondsTimer } from './useSecondsTimer';
import { useTimer } from './useTimer';
import { useToday } from './useToday';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
// So this phone takes half a minute after midnight for its moment of the new day.
vi.hoisted(() => vi.spyOn(Math, 'random').mockReturnValue(0.5));

function Screen({ draw }: { draw: () => void }) {
  draw();
  return null;
}

/** Draws a screen that calls the hook. `result.current` is what it gave when it was drawn last. */
function drawHook<Props, Result>(hook: (props: Props) => Result, first: Props) {
  const result = { current: undefined as Result };
  const root = createRoot(document.createElement('div'));
  const draw = (props: Props) =>
    act(() =>
      root.render(
        createElement(Screen, {
          draw: () => {
            result.current = hook(props);
          },
        }),
      ),
    );
  draw(first);
  return { result, draw, close: () => act(() => root.unmount()) };
}

const goThrough = (...states: Parameters<typeof phoneApp.goTo>[0][]) =>
  act(() => {
    for (const state of states) phoneApp.goTo(state);
  });

beforeEach(() => {
  phoneApp.goTo('active');
  vi.useFakeTimers({ now: new Date('2024-03-05T09:30:00Z') });
});
afterEach(() => {
  vi.useRealTimers();
});

describe('the app', () => {
  it('calls back when the app returns from the background, but not when a panel of the system closes', () => {
    const callback = vi.fn();
    const { close } = drawHook(useAppFocus, callback);
    goThrough('inactive', 'active');
    expect(callback).not.toHaveBeenCalled();
    goThrough('background', 'active');
    expect(callback).toHaveBeenCalledOnce();
    close();
    goThrough('background', 'active');
    expect(callback).toHaveBeenCalledOnce();
    expect(phoneApp.countListeners()).toBe(0);
  });

  it.each([
    [['inactive'], true, false],
    [['inactive', 'background'], false, false],
    [['background', 'inactive'], true, false],
    [['background', 'inactive', 'active'], true, true],
  ] as const)('after %j is in front: %s, uncovered: %s', (states, isForeground, isUncovered) => {
    const hook = () => [useForeground(), useForegroundFromBackground()];
    const { result, close } = drawHook(hook, undefined);
    expect(result.current).toEqual([true, true]);
    goThrough(...states);
    expect(result.current).toEqual([isForeground, isUncovered]);
    close();
  });

  it('tells when the window has lost the focus', () => {
    const { result, close } = drawHook(() => useBlured(), undefined);
    act(() => phoneApp.setWindowFocus(false));
    expect(result.current).toBe(true);
    act(() => phoneApp.setWindowFocus(true));
    expect(result.current).toBe(false);
    close();
  });
});

describe('the one-second timer', () => {
  interface Props {
    paused: boolean;
    onTick: () => void;
  }
  const hook = ({ paused, onTick }: Props) => useSecondsTimer(paused, onTick);
  const pass = async (milliseconds: number) => act(() => vi.advanceTimersByTimeAsync(milliseconds));

  it('ticks once a second, however often it was paused, and calls the latest handler', async () => {
    const [first, latest] = [vi.fn(), vi.fn()];
    const { draw, close } = drawHook(hook, { paused: false, onTick: first });
    for (let time = 0; time < 3; time += 1) {
      draw({ paused: true, onTick: first });
      draw({ paused: false, onTick: first });
    }
    await pass(2000);
    expect(first).toHaveBeenCalledTimes(2);
    draw({ paused: false, onTick: latest });
    await pass(1000);
    expect([first.mock.calls.length, latest.mock.calls.length]).toEqual([2, 1]);
    close();
  });

  it('leaves no timer running when it is paused right after the start', async () => {
    const onTick = vi.fn();
    const { draw } = drawHook(hook, { paused: false, onTick });
    draw({ paused: true, onTick });
    await pass(3000);
    expect(onTick).not.toHaveBeenCalled();
    expect(vi.getTimerCount()).toBe(0);
  });

  it('counts down to 0 and reports the end once', async () => {
    const onEnd = vi.fn();
    const { result, draw, close } = drawHook<boolean, [number, () => void]>(
      (paused) => useTimer(paused, 3, onEnd),
      true,
    );
    await pass(2000);
    expect(result.current[0]).toBe(3);
    draw(false);
    await pass(2000);
    expect(result.current[0]).toBe(1);
    await pass(5000);
    expect(result.current[0]).toBe(0);
    expect(onEnd).toHaveBeenCalledOnce();
    close();
  });
});

it('keeps the last value that was not empty', () => {
  const { result, draw, close } = drawHook<string, string | undefined>(
    (title) => usePrevValue(() => title, [title]),
    'Paused',
  );
  draw('');
  expect(result.current).toBe('Paused');
  draw('Locked');
  expect(result.current).toBe('Locked');
  close();
});

it('tells whether the screen is still there', () => {
  const { result, close } = drawHook(() => useMountedRef(), undefined);
  const isMounted = result.current;
  expect(isMounted.current).toBe(true);
  close();
  expect(isMounted.current).toBe(false);
});

describe('a form', () => {
  const validationSchema = z.object({
    note: z.string().trim().min(1, 'Empty').max(5, 'Too long'),
    subject: z.string().min(1, 'No subject'),
  });
  const initialValues = { note: '', subject: '' };

  it('shows an error until the person types in that field again, and submits the text without extra spaces', async () => {
    const onSubmit = vi.fn();
    const { result, close } = drawHook(
      () => useForm({ initialValues, onSubmit, validationSchema, validateOnChange: false }),
      undefined,
    );
    expect(result.current.isValid).toBe(true);
    await act(() => result.current.handleSubmit());
    expect(onSubmit).not.toHaveBeenCalled();
    expect(result.current.errors).toEqual({ note: 'Empty', subject: 'No subject' });

    await act(async () => result.current.handleChangeAndReset('note')(' hm '));
    expect(result.current).toMatchObject({
      values: { note: ' hm ', subject: '' },
      errors: { subject: 'No subject' },
      isValid: false,
    });

    await act(async () => result.current.handleChangeAndReset('subject')('Bug'));
    await act(() => result.current.handleSubmit());
    expect(onSubmit).toHaveBeenCalledExactlyOnceWith({ note: 'hm', subject: 'Bug' });
    close();
  });

  it('can check all fields when it appears, and at each change', async () => {
    const { result, close } = drawHook(
      () => useForm({ initialValues, onSubmit: () => {}, validationSchema, validateOnMount: true }),
      undefined,
    );
    await act(async () => {});
    expect(result.current.isValid).toBe(false);
    await act(async () => result.current.handleChange('note')('hm'));
    expect(result.current.errors).toEqual({ subject: 'No subject' });
    await act(async () => result.current.handleChange('subject')('Bug'));
    expect(result.current.isValid).toBe(true);
    close();
  });
});

it('shows the new day in the first minute after midnight, also after a day of 23 hours, and when the app was away for days', () => {
  vi.setSystemTime(new Date('2024-03-30T23:30:00+01:00'));
  const { result } = drawHook(useToday, undefined);
  const pass = (minutes: number) => act(() => vi.advanceTimersByTime(minutes * 60_000));
  pass(30.4);
  expect(result.current).toBe('2024-03-30');
  pass(0.2);
  expect(result.current).toBe('2024-03-31');
  pass(23 * 60);
  expect(result.current).toBe('2024-04-01');
  goThrough('background');
  vi.setSystemTime(new Date('2024-04-05T08:00:00+02:00'));
  goThrough('active');
  expect(result.current).toBe('2024-04-05');
});
