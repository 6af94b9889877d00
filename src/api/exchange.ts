import axios, { isAxiosError, type Method } from 'axios';
import { createRequestError } from './createRequestError';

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
 * One request and its answer, whatever the answer's status. Without one it fails as a lost connection. The
 * error holds nothing of the request: its tokens would end up in a report.
 */
export async function exchange<Body>({ limit, ...request }: Exchange): Promise<ApiReply<Body>> {
  try {
    const { status, data } = await axios.request<Body>({
      ...request,
      timeout: limit,
      validateStatus: () => true,
    });
    if (isForeignPage(status, data)) throw createRequestError('Network Error');
    return { status, data };
  } catch (error) {
    if (!isAxiosError(error)) throw error;
    throw createRequestError(error.message.startsWith('timeout') ? error.message : 'Network Error');
  }
}

/**
 * The log-in page of a hotel's network answers every request, often with success, and so does a server whose app is
 * being replaced. Neither may refuse a run or end a session.
 */
const isForeignPage = (status: number, data: unknown) =>
  status < 500 && typeof data === 'string' && /^\s*</.test(data);
