import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Analytics } from '@/analytics/Analytics';
import { AnalyticsEvents } from '@/analytics/analyticsEvents';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { ChatMessageTypes } from '@/constants/knowledge';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import type { ChatMessage } from '@/records/knowledge';
import { type CoachConnection, openCoachConnection } from './openCoachConnection';
import { readLines } from './readLines';
import { useChatToken } from './useChatToken';

const { COACH_NOTIF_BADGE } = IntroducedKeys;

type ConnectionStatus = 'pending' | 'open' | 'lost';

/**
 * Connects the person with the coach for as long as the screen exists. While another tab is in front, a badge tells of
 * new messages. Returns the connection to write on, and its status.
 */
export function useCoachChat(receive: (message: ChatMessage) => void, onLost: () => void) {
  const connection = useRef<CoachConnection>(undefined);
  const { reply, hasFailed, renew, askAgain } = useChatToken();
  const [status, setStatus] = useState<ConnectionStatus>('pending');
  // The phone knows this at once. The connection itself may take a minute to notice that the internet is gone.
  const isOffline = useSelector(selectors.network.getNetworkStatus) === false;
  const isFocused = useVisits();
  const dispatch = useDispatch();
  const receiveInPace = usePace((message) => {
    receive(message);
    if (!isFocused) dispatch(actions.ui.setIntroduced(COACH_NOTIF_BADGE, false));
  });
  const onMessage = useLatestCallback((message: ChatMessage) =>
    message.type === ChatMessageTypes.CONTENT ? receiveInPace(message) : receive(message),
  );
  const handleLoss = useLatestCallback(() => {
    setStatus('lost');
    onLost();
  });

  useEffect(() => {
    if (!reply) return;
    if (!connection.current) {
      const onOpen = () => setStatus('open');
      connection.current = openCoachConnection({ onMessage, onOpen, onLost: handleLoss, onRefused: renew });
      Analytics.maybeLogCustomEvent(AnalyticsEvents.COACH_INITIATED);
    }
    connection.current.connect(reply.token);
  }, [reply, onMessage, handleLoss, renew]);
  useEffect(() => () => connection.current?.close(), []);
  const reconnect = () => {
    setStatus('pending');
    askAgain();
  };
  return { connection, status: isOffline || hasFailed ? 'lost' : status, reconnect } as const;
}

/**
 * Opening the tab removes its badge. When the person leaves it, their details and the date of their first run are
 * fetched again, because the coach may have changed them.
 */
function useVisits() {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const wasFocused = useRef(false);
  useEffect(() => {
    if (isFocused) {
      dispatch(actions.ui.setIntroduced(COACH_NOTIF_BADGE, true));
    } else if (wasFocused.current) {
      dispatch(actions.user.refreshClientDetails());
      dispatch(actions.user.refreshLeadDetails());
      dispatch(actions.workoutsPlan.refreshScheduledWorkouts());
    }
    wasFocused.current = isFocused;
  }, [isFocused, dispatch]);
  return isFocused;
}

/** Milliseconds between two lines of the coach. */
const pace = 700;

/**
 * Passes on what the coach writes line by line, as fast as a person could write it. Once the first text is there, the
 * person may answer.
 */
function usePace(release: (message: ChatMessage) => void) {
  const lines = useRef<ChatMessage[]>([]);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isGreeted = useRef(false);
  useEffect(() => () => clearTimeout(timer.current), []);

  const releaseFirst = useLatestCallback(() => {
    const line = lines.current.shift();
    timer.current = lines.current.length > 0 ? setTimeout(releaseFirst, pace) : undefined;
    if (line) release(line);
  });

  return ({ type, data }: ChatMessage) => {
    lines.current.push(...readLines(data).map((line) => ({ type, data: line })));
    if (!isGreeted.current) lines.current.push({ type: ChatMessageTypes.ENABLE });
    isGreeted.current = true;
    timer.current ??= setTimeout(releaseFirst, pace);
  };
}
