import { useCallback, useEffect, useRef } from 'react';
import { t } from '@/locales';
import page from '../assets/stepCounter.html';
import type { PoseCamera, PoseCameraProps } from './poseCamera.types';
import { useStepCounterPage } from './stepCounter/useStepCounterPage';

export type { StepCount, StepCounterReport } from './stepCounter/messages';

const address = String(page);

/** Loads the page once, so that it is in the browser's cache when the view needs it. */
const loadPage = async () => void (await (await fetch(address)).blob());

function View(props: PoseCameraProps) {
  const { onReport } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const send = useCallback(
    (order: string) => frame.current?.contentWindow?.postMessage(order, window.location.origin),
    [],
  );
  const handleMessage = useStepCounterPage(props, send);
  useEffect(() => {
    const listen = ({ source, data }: MessageEvent) => {
      if (source === frame.current?.contentWindow) handleMessage(data);
    };
    window.addEventListener('message', listen);
    return () => window.removeEventListener('message', listen);
  });
  // A frame doesn't report when its page can't be loaded, so the page is requested here first.
  useEffect(() => {
    let isOpen = true;
    loadPage().catch(() => isOpen && onReport({ type: 'failed' }));
    return () => {
      isOpen = false;
    };
  }, [onReport]);

  return (
    <iframe
      ref={frame}
      src={address}
      allow="camera"
      title={t('mlAssessment:runningInPlace')}
      tabIndex={-1}
      style={filling}
    />
  );
}

const filling = { width: '100%', height: '100%', border: 0 } as const;

export const poseCamera: PoseCamera = {
  prepare: () => loadPage().catch(() => {}),
  cleanUp: async () => {},
  View,
};
