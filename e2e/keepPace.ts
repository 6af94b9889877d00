import type { Page } from '@playwright/test';

interface Phone {
  /** The cues that have begun to sound, "names/name_squats". */
  cues: string[];
}

/**
 * For a page whose clock is moved forward: neither Chromium's own positions nor its sounds keep pace with that. Gives
 * the page a runner, who takes as many metres a second, and a loudspeaker. Call it before the page is opened; what it
 * returns reads what has been heard so far.
 */
export async function keepPace(page: Page, speed: number): Promise<() => Promise<string[]>> {
  await page.addInitScript(runNorth, speed);
  await page.addInitScript(speak);
  return () => page.evaluate(() => (globalThis as unknown as Phone).cues);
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

/** Runs in the page. A sound is known by where its file was downloaded from. */
function speak() {
  const sources = new WeakMap<Blob, string>();
  const sounds = new Map<string, { cue: string; milliseconds: number }>();
  const cues: string[] = [];
  Object.assign(globalThis, { cues });

  const readBlob = Response.prototype.blob;
  Response.prototype.blob = async function () {
    const blob = await readBlob.call(this);
    sources.set(blob, this.url);
    return blob;
  };
  const createAddress = URL.createObjectURL;
  URL.createObjectURL = (blob: Blob) => {
    const address = createAddress.call(URL, blob);
    const [, cue] = /audio\/\w+\/\w+\/(.+)\.mp3$/.exec(sources.get(blob) ?? '') ?? [];
    // Two bytes, 22,050 times a second.
    if (cue) sounds.set(address, { cue, milliseconds: blob.size / 44.1 });
    return address;
  };
  const play = HTMLMediaElement.prototype.play;
  HTMLMediaElement.prototype.play = async function () {
    const sound = sounds.get(this.src);
    if (!sound) return play.call(this);
    cues.push(sound.cue);
    const report = (event: string, time: number) =>
      setTimeout(() => this.dispatchEvent(new Event(event)), time);
    for (let time = 250; time < sound.milliseconds; time += 250) report('timeupdate', time);
    report('ended', sound.milliseconds);
  };
}
