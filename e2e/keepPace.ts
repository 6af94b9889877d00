import type { Page } from '@playwright/test';

interface Phone {
  /** The cues that have been downloaded, and those that have begun to sound: "names/name_squats". */
  held: string[];
  heard: string[];
}

/**
 * Opens no page yet, but sees to it that its clock can be moved forward: neither Chromium's own positions nor its
 * sounds, disk and drawings keep pace with that. Gives the page a clock, a runner, who takes as many metres a second,
 * and a loudspeaker. What it returns reads the files that the page has fetched, the cues that are on the phone, and
 * those heard so far.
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

/** Runs in the page. Sixty pictures a second of a workout that nobody watches would take most of the test. */
function drawRarely() {
  globalThis.requestAnimationFrame = (draw) => Number(setTimeout(() => draw(performance.now()), 100));
  globalThis.cancelAnimationFrame = clearTimeout;
}

/** Runs in the page. */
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

/** Runs in the page. Its downloads stay in memory: a disk can need longer than the coach waits for a sound. */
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
      // "/cues/en-norvale-names-name_squats.mp3"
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
    // Two bytes, 22,050 times a second.
    const milliseconds = sound.size / 44.1;
    for (let time = 250; time < milliseconds; time += 250) report('timeupdate', time);
    report('ended', milliseconds);
  };
}
