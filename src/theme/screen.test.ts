import { expect, it, vi } from 'vitest';

const { frame } = vi.hoisted(() => ({
  frame: {
    window: { width: 360, height: 800 },
    screen: { width: 360, height: 800 },
    statusBarHeight: 24,
    navigationBarHeight: 0,
  },
}));
vi.mock('@/platform/frame', () => ({ getFrame: () => frame }));

it.each([
  ['three buttons', 48, 44],
  ['a line for gestures', 16, 28.8],
  ['nothing', 0, 14.4],
])(
  'layouts leave room for %s at the lower edge of an Android phone',
  async (_, navigationBarHeight, room) => {
    frame.navigationBarHeight = navigationBarHeight;
    vi.resetModules();
    expect((await import('./screen')).navHeight).toBeCloseTo(room);
  },
);
