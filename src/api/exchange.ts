import axios, { isAxiosError, type Method } from 'axios';
import { Platform } from 'react-native';
import { createConnectionError, createRequestError } from './createRequestError';

export interface Exchange {
  method: Method;
  url: string;
  headers?: Record<string, string | undefined>;
  data?: unknown;
  /** Milliseconds. Left to itself, React Native waits for ever on Android. */
  limit: number;
  /** Gives the request up. */
  signal?: AbortSignal;
}

export interface ApiReply<Body = unknown> {
  /** The HTTP status. */
  status: number;
  data: Body;
}

/**
 * Sends one request and returns the answer, whatever its status. Without an answer it fails with a lost connection. That
 * error holds nothing of the request, because the tokens in it would end up in an error report.
 */
export async function exchange<Body>({ limit, headers, ...request }: Exchange): Promise<ApiReply<Body>> {
  try {
    const { status, data } = await axios.request<Body>({
      ...request,
      // Otherwise Android keeps each answer in a file, where the next person could get it. A browser would have to ask
      // the server first whether it may send this header.
      headers: { ...headers, ...(Platform.OS === 'android' && { 'Cache-Control': 'no-store' }) },
      timeout: limit,
      validateStatus: () => true,
    });
    if (isForeign(status, data)) throw createConnectionError();
    return { status, data };
  } catch (error) {
    if (!isAxiosError(error)) throw error;
    // On Android, React Native reports a request that ran out of time as a lost connection, and only says so here.
    const isTooLate = error.message.startsWith('timeout') || error.request?.responseText === 'timeout';
    throw isTooLate ? createRequestError(`timeout of ${limit}ms exceeded`) : createConnectionError();
  }
}

/**
 * The backend says nothing or speaks JSON. Pages and plain texts come from whoever answers in its place: a hotel's
 * network, a proxy. They may neither refuse a run nor end a session. With status 413, a page does count: that is how the
 * backend's own proxy refuses what is too large.
 */
const isForeign = (status: number, data: unknown) =>
  status < 500 && status !== 413 && typeof data === 'string' && data !== '';
