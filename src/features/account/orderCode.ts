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
import { forgetLead } from './cleanUserRelatedState';

/** Milliseconds for which a code is good. */
const LIFE = 10 * 60_000;

/** Whether the code that was ordered last went to this address, and still lets its owner in. */
export function* isCodeUnderWay(email: string | null | undefined): SagaGenerator<boolean> {
  const order = yield* select(selectors.session.getCodeOrder);
  return isSameAddress(order?.email, email) && isRecent(order?.at, LIFE);
}

/**
 * Has a code sent to this address. Fails if no account has the address, unless the person has just answered the
 * questionnaire and corrects a typing error: then their new account gets the address first.
 */
export function* orderCode(email: string): SagaGenerator<void> {
  const at = new Date().toISOString();
  try {
    yield* call(requestCode, email);
  } catch (error) {
    if (!isUnknownEmail(error) || !(yield* call(correctAddress, email))) throw error;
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
 * If the answers on this phone have opened an account under a mistyped address, gives this address to the account.
 * Returns whether it has it now.
 */
function* correctAddress(email: string): SagaGenerator<boolean> {
  const answering = yield* select(selectors.quiz.getEmail);
  // "gmial.com" is a typing error; with another name before the "@", somebody else begins.
  const isAnotherPerson = answering && !isSameAddress(nameIn(answering), nameIn(email));
  if (isAnotherPerson) yield* call(forgetLead, answering, { email });
  const { code, surveySummary } = yield* select(selectors.user.getLead);
  if (!code || !surveySummary) return false;
  // Stored before the request. If the reply gets lost, the account may have the new address already, and the answers
  // would look like somebody else's.
  yield* put(actions.quiz.setEmail(email));
  const { allergies } = yield* select(({ nutrition }) => nutrition);
  if (allergies) yield* put(actions.nutrition.rememberAllergies({ ...allergies, email }));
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

const nameIn = (address: string) => address.split('@')[0];
