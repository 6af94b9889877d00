// @vitest-environment happy-dom
import { act, createRef, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { Platform } from 'react-native';
import { expect, it, vi } from 'vitest';
import { phoneApp } from '../../../test/phone/appState';
import { ExerciseVideo, type ExerciseVideoHandle } from './ExerciseVideo';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

const player = vi.hoisted(() => ({
  isPlaying: false,
  keepScreenOnWhilePlaying: true,
  play() {
    this.isPlaying = true;
  },
  pause() {
    this.isPlaying = false;
  },
}));
vi.mock('expo', () => ({ useEventListener: () => {} }));
vi.mock('expo-video', () => ({
  useVideoPlayer: (source: unknown) => Object.assign(player, { source }),
  VideoView({ onFirstFrameRender }: { onFirstFrameRender: () => void }) {
    // biome-ignore lint/correctness/useExhaustiveDependencies: there is one first frame.
    useEffect(onFirstFrameRender, []);
    return null;
  },
}));
vi.mock('@/components/indicators/Spinner', () => ({ Spinner: () => null }));

it('plays the clip of each exercise, and goes on after a look at another app, where the phone has stopped it', () => {
  const root = createRoot(document.createElement('div'));
  for (const exercise of ['squats', 'lunges']) {
    act(() => root.render(<ExerciseVideo video={`https://example.com/${exercise}.mp4`} />));
    expect(player.isPlaying, exercise).toBe(true);
  }
  player.pause();
  act(() => phoneApp.goTo('background'));
  act(() => phoneApp.goTo('active'));
  expect(player.isPlaying).toBe(true);
  act(() => root.unmount());
});

const hour = 60 * 60_000;

it.each([
  ['unlocks the phone', () => ['background', 'active'] as const, () => {}],
  [
    'touches the clip',
    () => [],
    (clip: Element) => clip.dispatchEvent(new MouseEvent('mousedown', { bubbles: true })),
  ],
])('a clip that nobody looks at any more stops, until somebody %s', (_, getStates, touch) => {
  vi.useFakeTimers();
  const page = document.body.appendChild(document.createElement('div'));
  const root = createRoot(page);
  act(() => root.render(<ExerciseVideo video="https://example.com/squats.mp4" />));
  act(() => vi.advanceTimersByTime(hour / 10));
  expect(player.isPlaying).toBe(true);
  act(() => vi.advanceTimersByTime(hour));
  expect(player).toMatchObject({ isPlaying: false, keepScreenOnWhilePlaying: false });
  for (const state of getStates()) act(() => phoneApp.goTo(state));
  act(() => touch(page.firstElementChild ?? page));
  expect(player).toMatchObject({ isPlaying: true, keepScreenOnWhilePlaying: true });
  act(() => root.unmount());
});

it('in a workout, the clip plays as long as the exercise', () => {
  vi.useFakeTimers();
  const root = createRoot(document.createElement('div'));
  const clip = createRef<ExerciseVideoHandle>();
  act(() => root.render(<ExerciseVideo ref={clip} video="https://example.com/run.mp4" autoplay={false} />));
  act(() => clip.current?.start());
  act(() => vi.advanceTimersByTime(hour));
  expect(player).toMatchObject({ isPlaying: true, keepScreenOnWhilePlaying: true });
  act(() => root.unmount());
});

it('an Android phone keeps a clip, in place of loading it for each repetition', () => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('android');
  const root = createRoot(document.createElement('div'));
  const uri = 'https://example.com/squats.mp4';
  act(() => root.render(<ExerciseVideo video={uri} />));
  expect(player).toMatchObject({ source: { uri, useCaching: true } });
  act(() => root.unmount());
});
