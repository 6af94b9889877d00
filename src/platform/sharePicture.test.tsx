// @vitest-environment happy-dom
import { act, createRef, type Ref, useImperativeHandle } from 'react';
import { createRoot } from 'react-dom/client';
import { PixelRatio, Platform } from 'react-native';
import { expect, it, vi } from 'vitest';
import type { PictureToShareHandle } from './sharePicture.types';

vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);

const phone = vi.hoisted(() => ({ files: new Map<string, string>(), shared: [] as unknown[] }));

type ToDataURL = (callback: (pixels: string) => void, size: { width: number; height: number }) => void;

vi.mock('react-native-svg', () => ({
  /** An iPhone draws three pixels for each that it is asked for, as on its screen. */
  Svg({ ref }: { ref: Ref<{ toDataURL: ToDataURL }> }) {
    const scale = Platform.OS === 'ios' ? 3 : 1;
    useImperativeHandle(ref, () => ({
      toDataURL: (callback, { width, height }) => callback(`${width * scale} × ${height * scale}`),
    }));
    return null;
  },
}));
vi.mock('expo-file-system/legacy', () => ({
  cacheDirectory: 'file:///cache/',
  writeAsStringAsync: async (file: string, text: string, options?: { encoding: string }) =>
    void phone.files.set(file, `${options?.encoding}: ${text}`),
  readDirectoryAsync: async (folder: string) =>
    [...phone.files.keys()].map((file) => file.replace(folder, '')),
  deleteAsync: async (file: string) => void phone.files.delete(file),
}));
vi.mock('./sharedPictures', () => import('./sharedPictures.js'));
vi.mock('expo-sharing', () => ({
  shareAsync: async (file: string) => phone.shared.push(phone.files.get(file)),
}));

async function openPicture() {
  // Without the ".js", the module for browsers would be loaded in its place.
  const { PictureToShare } = await import('./sharePicture.js');
  const picture = createRef<PictureToShareHandle>();
  const root = createRoot(document.createElement('div'));
  await act(async () => root.render(<PictureToShare ref={picture}>{null}</PictureToShare>));
  return { share: () => picture.current?.share(), close: () => act(async () => root.unmount()) };
}

it.each(['ios', 'android'] as const)('a picture that is shared on %s has its full size', async (system) => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue(system);
  vi.spyOn(PixelRatio, 'get').mockReturnValue(3);
  vi.resetModules();
  phone.shared = [];
  const { share, close } = await openPicture();
  await share();
  expect(phone.shared).toEqual(['base64: 1080 × 1080']);
  await close();
});

it('a picture stays for the app that got it until the next one is shared, or the person signs out', async () => {
  const others = ['file:///cache/cues', 'file:///cache/BitmapUtils1.png'];
  const old = `file:///cache/${crypto.randomUUID()}.png`;
  phone.files = new Map([...others, old].map((file) => [file, '']));
  const { share, close } = await openPicture();
  for (const _time of [1, 2]) {
    await share();
    expect([...phone.files.keys()]).toEqual([...others, expect.stringMatching(/\.png$/)]);
  }
  expect(phone.files.has(old)).toBe(false);
  const { sharedPictures } = await import('./sharedPictures.js');
  await sharedPictures.clear();
  expect([...phone.files.keys()]).toEqual(others);
  await close();
});
