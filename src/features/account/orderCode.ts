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
import { forgetOthers } from './cleanUserRelatedState';

/** Milliseconds for which a code is good. */
const LIFE = 10 * 60_000;
/** And in which people notice a typing error. Later, another address is another person's. */
const PATIENCE = 60 * 60_000;

/** Whether the code that was ordered last went to this address, and still lets its owner in. */
export function* isCodeUnderWay(email: string | null | undefined): SagaGenerator<boolean> {
  const order = yield* select(selectors.session.getCodeOrder);
  return isSameAddress(order?.email, email) && isRecent(order?.at, LIFE);
}

/** Has a code sent to this address. Fails for an unknown one, unless it is the right one of who has just answered. */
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

/** Their answers have opened an account, under an address with a typing error in it. Whether it has this one now. */
function* correctAddress(email: string): SagaGenerator<boolean> {
  const { code, surveySummary } = yield* select(selectors.user.getLead);
  if (!code || !surveySummary) return false;
  const order = yield* select(selectors.session.getCodeOrder);
  if (order && !isRecent(order.at, PATIENCE)) {
    yield* call(forgetOthers, { email });
    return false;
  }
  // Before the request: when its reply is lost, the next code is still theirs.
  yield* put(actions.quiz.setEmail(email));
  const { allergies } = yield* select(({ nutrition }) => nutrition);
  if (allergies) yield* put(actions.nutrition.rememberAllergies({ ...allergies, email }));
  try {
    yield* call(accepted, Api.setLeadEmail(code, email));
    return true;
  } catch (error) {
    if (mayPassLater(error)) throw error;
    // The same answers can open another one.
    yield* put(actions.quiz.setLeadCode(undefined));
    yield* put(actions.user.updateLead({ code: null, surveySummary: null }));
    return false;
  }
}
