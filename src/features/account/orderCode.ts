import { call, put, type SagaGenerator, select } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import { accepted } from '@/api/accepted';
import { mayPassLater } from '@/api/mayPassLater';
import { ERROR_USER_NOT_FOUND } from '@/constants/user';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { isRecent } from '@/utils/isRecent';
import { isSameAddress } from '@/utils/isSameAddress';
import { isManualError, ManualError } from '@/utils/ManualError';

/** Milliseconds for which a code is good. */
const codeLife = 10 * 60_000;

/** Whether the code that was ordered last went to this address, and still lets its owner in. */
export function* isCodeUnderWay(email: string | null | undefined): SagaGenerator<boolean> {
  const order = yield* select(selectors.session.getCodeOrder);
  return isSameAddress(order?.email, email) && isRecent(order?.at, codeLife);
}

/**
 * Has a code sent to this address. Fails if no account has the address, unless the answers on this phone have opened one
 * for the same person: then that account gets the address first.
 */
export function* orderCode(email: string): SagaGenerator<void> {
  const at = new Date().toISOString();
  try {
    yield* call(requestCode, email);
  } catch (error) {
    if (!isUnknownEmail(error) || !(yield* call(readdressAccount, email))) throw error;
    yield* call(requestCode, email);
  }
  yield* put(actions.session.setCodeOrder({ email, at }));
}

export const isUnknownEmail = (error: unknown) =>
  isManualError(error) && error.message === ERROR_USER_NOT_FOUND;

async function requestCode(email: string) {
  const { data } = await Api.initAuth(email);
  if (!data?.success) throw new ManualError(data?.error_message);
}

/**
 * If the answers on this phone are this person's and have opened an account, that account still has the mistyped address
 * that they have corrected. Gives it this one, and returns whether it has it now.
 */
function* readdressAccount(email: string): SagaGenerator<boolean> {
  const isTheirs = isSameAddress(yield* select(selectors.quiz.getEmail), email);
  const { code, surveySummary } = yield* select(selectors.user.getLead);
  if (!isTheirs || !code || !surveySummary) return false;
  try {
    yield* call(accepted, Api.setLeadEmail(code, email));
    return true;
  } catch (error) {
    if (mayPassLater(error)) throw error;
    // The server refuses to change this account. Without its code, the same answers can be sent again, and open another
    // one.
    yield* put(actions.quiz.setLeadCode(undefined));
    yield* put(actions.user.updateLead({ code: null, surveySummary: null }));
    return false;
  }
}
