import { expect, test } from '@playwright/test';
import { backend } from './signIn';

const recorder = `http://localhost:${Number(process.env.BACKEND_PORT ?? 4010) + 3}/?points=0`;

/**
 * Runs in the page, not in the test. Says in the page's log when a sound begins and ends. As in Safari, a player only
 * plays if it was loaded during a press.
 */
function listen() {
  const { load, play } = HTMLMediaElement.prototype;
  const free = new Set<HTMLMediaElement>();
  HTMLMediaElement.prototype.load = function () {
    if (window.event?.type === 'click') free.add(this);
    load.call(this);
  };
  const say = ({ type, target }: Event) => {
    const seconds = target instanceof HTMLMediaElement ? target.duration.toFixed(2) : '';
    console.log('sound', type, seconds, performance.now());
  };
  HTMLMediaElement.prototype.play = async function () {
    if (!free.has(this)) throw new DOMException('It takes a press', 'NotAllowedError');
    this.onplaying = say;
    // Before the app hears of it, and gives the player the next cue.
    this.addEventListener('ended', say, { capture: true });
    return play.call(this);
  };
}

test('the coach says one cue after the other, without internet and without a gap', async ({
  page,
  context,
}) => {
  const sounds: { type: string; seconds: number; time: number }[] = [];
  page.on('console', (message) => {
    const [word, type = '', seconds, time] = message.text().split(' ');
    if (word === 'sound') sounds.push({ type, seconds: Number(seconds), time: Number(time) });
  });
  await page.addInitScript(listen);
  await page.goto(recorder);
  await page.mouse.click(9, 9);
  const tell = (call: string, ...values: unknown[]) =>
    page.evaluate(`TarvoAudio.${call}(${values.map((value) => JSON.stringify(value)).join()})`);

  const cues = ['names/name_sp_slow_run', 'durations/duration_90', 'others/other_youre_half_way'];
  const templates = cues.map((cue) => `${backend}/assets/audio/%LOCALE%/%VOICE%/${cue}.mp3`);
  const urls = cues.map((cue) => `${backend}/assets/audio/en/norvale/${cue}.mp3`);
  const lengths = await Promise.all(urls.map(measure));
  await tell('requestDownload', templates, { locale: 'en', voice: 'norvale' });
  await context.setOffline(true);
  await tell('playUrls', urls.slice(0, 2));
  await tell('queueUrl', urls[2]);
  await expect.poll(() => sounds.length).toBe(6);

  expect(sounds.map(({ type }) => type)).toEqual([
    'playing',
    'ended',
    'playing',
    'ended',
    'playing',
    'ended',
  ]);
  expect(sounds.map(({ seconds }) => seconds)).toEqual(lengths.flatMap((length) => [length, length]));
  const [, firstEnd, secondStart, secondEnd, thirdStart] = sounds.map(({ time }) => time);
  for (const gap of [secondStart! - firstEnd!, thirdStart! - secondEnd!]) {
    expect(gap).toBeGreaterThanOrEqual(0);
    expect(gap).toBeLessThan(500);
  }
});

/**
 * The length of a sound in seconds. A file has 44 bytes at its beginning, and then two bytes for each of 22,050 samples
 * a second.
 */
async function measure(url: string) {
  const file = await (await fetch(url)).arrayBuffer();
  return Number(((file.byteLength - 44) / 44_100).toFixed(2));
}
