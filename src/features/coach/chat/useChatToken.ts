import { useIsFocused } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { Api } from '@/api/Api';
import { mayPassLater } from '@/api/mayPassLater';
import { queryClient } from '@/api/queryClient';
import { selectors } from '@/core/selectors';
import { useLatestCallback } from '@/hooks/useLatestCallback';
import { handleApiError } from '@/utils/handleApiError';

/**
 * Milliseconds before a token is replaced, at the least. Otherwise a server that refuses every token would be asked
 * again and again without a pause.
 */
const shortestLife = 60_000;

/** Fetches the token that lets a person into the chat. If the server refuses it, `renew` fetches another one. */
export function useChatToken() {
  const { data, dataUpdatedAt, failureCount } = useQuery({
    queryKey,
    queryFn: fetchToken,
    retry: (_, error) => mayPassLater(error),
    staleTime: Number.POSITIVE_INFINITY,
    gcTime: 0,
  });

  const isFocused = useIsFocused();
  const isOnline = useSelector(selectors.network.getNetworkStatus);
  const askAtOnce = useLatestCallback(() => {
    if (!data && failureCount > 0) askForToken();
  });
  useEffect(() => {
    if (isFocused && isOnline) askAtOnce();
  }, [isFocused, isOnline, askAtOnce]);

  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(timer.current), []);
  const renew = useLatestCallback(() => {
    clearTimeout(timer.current);
    // By chance up to twice as long, or all phones would ask together.
    const life = shortestLife * (1 + Math.random());
    timer.current = setTimeout(askForToken, Math.max(dataUpdatedAt + life - Date.now(), 0));
  });

  return { reply: data, hasFailed: !data && failureCount > 0, renew, askAgain: askForToken };
}

const queryKey = ['chat-bot-token'];

const askForToken = () => void queryClient.resetQueries({ queryKey });

async function fetchToken() {
  const { data } = await Api.getChatBotToken();
  handleApiError(data);
  return data;
}
