import { describe, expect, it } from 'vitest';
import { CriticalHandledError } from './CriticalHandledError';
import { handleApiError, handleSilentApiError } from './handleApiError';
import { ManualError } from './ManualError';
import { getRequestStatus, isRequestError } from './requestErrors';

describe('judging a reply', () => {
  it.each([
    ['no body', undefined, undefined, { message: 'unexpected', responseStatus: undefined }],
    ['a status of the server', { status: 503 }, undefined, { message: 'unexpected', responseStatus: 503 }],
    [
      "the server's code, kept for callers that compare it",
      { success: false, error_message: 'AUTH_INIT_CLIENT_NOT_FOUND' },
      undefined,
      { message: 'AUTH_INIT_CLIENT_NOT_FOUND' },
    ],
    [
      'the text of the given key, which wins over the server',
      { success: false, error_message: 'AUTH_INIT_CLIENT_NOT_FOUND' },
      'unexpected_info',
      { message: 'Oops, something went wrong while getting your information' },
    ],
  ])('throws %s', (_, body, key, expected) => {
    expect(() => handleApiError(body, key)).toThrow(
      expect.objectContaining({ ...expected, isManualError: true, isSilent: false }),
    );
    expect(handleSilentApiError(body)).toBe(true);
  });

  it.each([{ status: 'FAILED' }, { status: 0 }, { status: 404 }, { status: 600 }, {}])(
    '%j is no failure',
    (body) => {
      expect(handleApiError(body)).toBe(false);
    },
  );

  it('takes an empty reply where one is expected', () => {
    expect(handleApiError(null, undefined, true, false)).toBe(false);
  });
});

const withStatus = (responseStatus: number) => Object.assign(new ManualError('Failed'), { responseStatus });

it.each([
  ['a lost connection', new ManualError('Network Error'), false, true],
  ['a request out of time', new Error('timeout of 60000ms exceeded'), false, true],
  ['a status of 0', withStatus(0), false, true],
  ['a status of 500', withStatus(500), false, false],
  ['what the caller says', new Error('Broken'), true, true],
  ['anything else', 'Broken', false, false],
])('decides whether %s is reported as a crash', (_, cause, ignored, isIgnored) => {
  const error = new CriticalHandledError(cause, ignored);
  expect(error).toMatchObject({ isCriticalError: true, isIgnored });
  expect(error.getCause()).toBe(cause);
});

it('tells the errors of requests from others', () => {
  expect(isRequestError(withStatus(404))).toBe(true);
  expect(isRequestError({ request: { status: 404 } })).toBe(true);
  expect(isRequestError(new ManualError('No plan'))).toBe(false);
  expect(getRequestStatus(undefined)).toBeUndefined();
});
