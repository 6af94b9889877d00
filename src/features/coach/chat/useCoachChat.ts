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
import { type CoachLine, openCoachLine } from './openCoachLine';
import { readLines } from './readLines';
import { useChatToken } from './useChatToken';

const { COACH_NOTIF_BADGE } = IntroducedKeys;

type CoachConnection = 'pending' | 'open' | 'lost';

/**
 * The coach, for as long as the screen exists: also while another tab is in front, where a badge tells of new lines.
 * Gives the line to answer on, and how it stands with it.
 */
export function useCoachChat(receive: (message: ChatMessage) => void, onLost: () => void) {
  const line = useRef<CoachLine>(undefined);
  const { reply, hasFailed, renew, askAgain } = useChatToken();
  const [connection, setConnection] = useState<CoachConnection>('pending');
  // The line itself notices it up to a minute later.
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
    setConnection('lost');
    onLost();
  });

  useEffect(() => {
    if (!reply) return;
    if (!line.current) {
      const onOpen = () => setConnection('open');
      line.current = openCoachLine({ onMessage, onOpen, onLost: handleLoss, onRefused: renew });
      Analytics.maybeLogCustomEvent(AnalyticsEvents.COACH_INITIATED);
    }
    line.current.connect(reply.token);
  }, [reply, onMessage, handleLoss, renew]);
  useEffect(() => () => line.current?.close(), []);
  const reconnect = () => {
    setConnection('pending');
    askAgain();
  };
  return { line, connection: isOffline || hasFailed ? 'lost' : connection, reconnect } as const;
}

/** The coach may have changed what a person has told about themselves, or scheduled their first run. */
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

/** Milliseconds between two lines. */
const pace = 700;

/** Hands on what the coach writes line by line, as fast as a person could write. After the first text one may answer. */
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
