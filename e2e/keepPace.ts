import type { Page } from '@playwright/test';

interface Phone {
  /**
   * Cues that have been downloaded (`held`), and cues that have begun to play (`heard`), such as "names/name_squats".
   */
  held: string[];
  heard: string[];
}

/**
 * Prepares a page whose clock the test can move forward. Call it before the page is opened. Chromium's own positions,
 * sounds, disk and drawings can't keep up with such a clock, so they are replaced. The runner moves `speed` metres a
 * second. The returned functions read the files that the page has fetched, the cues that are on the phone, and the cues
 * that were heard.
 */
export async function keepPace(page: Page, { time, speed }: { time: number; speed: number }) {
  await page.clock.install({ time });
  await page.addInitScript(drawRarely);
  await page.addInitScript(runNorth, speed);
  await page.addInitScript(speak);
  const fetched: string[] = [];
  page.on('requestfinished', (request) => fetched.push(request.url().replace(/.*\//, '')));
  const read = (list: keyof Phone) => () =>
    page.evaluate((name) => (globalThis as unknown as Phone)[name], list);
  return { readFetched: () => fetched, readHeld: read('held'), readHeard: read('heard') };
}

/**
 * Runs in the page, not in the test. Draws ten pictures a second instead of sixty, which would take most of the test's
 * time.
 */
function drawRarely() {
  globalThis.requestAnimationFrame = (draw) => Number(setTimeout(() => draw(performance.now()), 100));
  globalThis.cancelAnimationFrame = clearTimeout;
}

/** Runs in the page, not in the test. */
function runNorth(speed: number) {
  let distance = 0;
  const report = (listener: (position: unknown) => void) => {
    const latitude = 48.2 + distance / 111_195;
    const coords = { latitude, longitude: 16.37, accuracy: 5, altitude: 200, altitudeAccuracy: 5, speed };
    listener({ timestamp: Date.now(), coords });
  };
  const geolocation = {
    getCurrentPosition: report,
    watchPosition: (listener: (position: unknown) => void) =>
      setInterval(() => {
        distance += speed;
        report(listener);
      }, 1000),
    clearWatch: (watch: number) => clearInterval(watch),
  };
  Object.defineProperty(Navigator.prototype, 'geolocation', { get: () => geolocation });
}

/**
 * Runs in the page, not in the test. Keeps downloads in memory, because a disk may take longer than the coach waits for
 * a sound.
 */
function speak() {
  const files = new Map<string, Blob>();
  const cues = new WeakMap<Blob, string>();
  const held: string[] = [];
  const heard: string[] = [];
  Object.assign(globalThis, { held, heard });

  const store = {
    keys: async () => Array.from(files.keys(), (url) => ({ url })),
    match: async (file: string) => files.has(file) && { blob: async () => files.get(file) },
    async put(file: string, reply: Response) {
      const blob = await reply.blob();
      // "/cues/en-norvale-names-name_squats.mp3" becomes "names/name_squats".
      const cue = file.replace(/^\/cues\/\w+-\w+-|\.mp3$/g, '').replaceAll('-', '/');
      files.set(file, blob);
      cues.set(blob, cue);
      held.push(cue);
    },
  };
  Object.defineProperty(CacheStorage.prototype, 'open', { value: async () => store });

  const sounds = new Map<string, Blob>();
  const createAddress = URL.createObjectURL;
  URL.createObjectURL = (blob: Blob) => {
    const address = createAddress.call(URL, blob);
    sounds.set(address, blob);
    return address;
  };
  const play = HTMLMediaElement.prototype.play;
  HTMLMediaElement.prototype.play = async function () {
    const sound = sounds.get(this.src);
    const cue = sound && cues.get(sound);
    if (!cue) return play.call(this);
    heard.push(cue);
    const report = (event: string, time: number) =>
      setTimeout(() => this.dispatchEvent(new Event(event)), time);
    // A sound has 22,050 samples a second, and two bytes for each.
    const milliseconds = sound.size / 44.1;
    for (let time = 250; time < milliseconds; time += 250) report('timeupdate', time);
    report('ended', milliseconds);
  };
}
