// @vitest-environment happy-dom
import { act, useEffect } from 'react';
import { createRoot } from 'react-dom/client';
import { expect, it, vi } from 'vitest';
import { phoneApp } from '../../../test/phone/appState';
import { ExerciseVideo } from './ExerciseVideo';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

const player = vi.hoisted(() => ({
  isPlaying: false,
  play() {
    this.isPlaying = true;
  },
  pause() {
    this.isPlaying = false;
  },
}));
vi.mock('expo', () => ({ useEventListener: () => {} }));
vi.mock('expo-video', () => ({
  useVideoPlayer: () => player,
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
