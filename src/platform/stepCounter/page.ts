import { createWatch } from './createWatch';
import { loadPoseModel, PICTURE_SIDE } from './loadPoseModel';
import { type StepCounterOrder, writeReport } from './messages';

declare global {
  interface Window {
    /** Only there in an app on a phone, which shows this page in a web view. */
    ReactNativeWebView?: { postMessage: (message: string) => void };
  }
}

/** Shows the front camera and tells the app what somebody does in front of it. */
async function watch(video: HTMLVideoElement) {
  const { see, obey } = createWatch(tell);
  window.addEventListener('message', ({ source, data }) => {
    if (source !== window.parent) return;
    const order: StepCounterOrder = JSON.parse(data);
    document.body.classList.toggle('following', order.mode === 'repetitions');
    obey(order);
  });
  tell({ type: 'ready' });

  const [findBody] = await Promise.all([loadPoseModel(), openCamera(video)]);
  const picture = createPicture();
  tell({ type: 'looking' });
  while (true) {
    await new Promise(requestAnimationFrame);
    const at = performance.now();
    see(await findBody(picture.take(video)), at);
  }
}

async function openCamera(video: HTMLVideoElement) {
  // Without a size: when asked for one, browsers cut off heads and feet.
  const stream = await navigator.mediaDevices.getUserMedia({ video: { facingMode: 'user' } });
  for (const track of stream.getTracks()) {
    // A phone call, or another app, takes the camera away.
    track.onmute = track.onended = () => tell({ type: 'lost' });
  }
  video.srcObject = stream;
  await video.play();
}

function createPicture() {
  const canvas = document.createElement('canvas');
  canvas.width = canvas.height = PICTURE_SIDE;
  const pen = canvas.getContext('2d', { willReadFrequently: true });
  return {
    /** Cuts out the part of the video that the person sees on the screen. */
    take(video: HTMLVideoElement) {
      const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
      const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
      const height = clientHeight / scale;
      const width = Math.min(clientWidth / scale, height);
      const drawnWidth = (PICTURE_SIDE * width) / height;
      pen?.drawImage(
        video,
        (videoWidth - width) / 2,
        (videoHeight - height) / 2,
        width,
        height,
        (PICTURE_SIDE - drawnWidth) / 2,
        0,
        drawnWidth,
        PICTURE_SIDE,
      );
      return canvas;
    },
  };
}

function tell(report: Parameters<typeof writeReport>[0]) {
  const message = writeReport(report);
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(message);
  else window.parent.postMessage(message, window.location.origin);
}

const video = document.querySelector('video');
if (video) watch(video).catch(() => tell({ type: 'failed' }));
