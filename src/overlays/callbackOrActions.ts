import type { UnknownAction } from '@reduxjs/toolkit';
import { dispatch } from '@/core/dispatchService';

type Empty = false | null | undefined | 0 | '';

/**
 * Actions that are dispatched one after the other. Empty entries are left out, so a list can contain `condition &&
 * action`.
 */
export type ActionList = readonly (UnknownAction | Empty)[];

/** What happens after an answer: a function is called, or one or several actions are dispatched. */
export type CallbackOrActions = (() => void) | UnknownAction | ActionList | Empty;

export function fire(reaction: CallbackOrActions) {
  if (!reaction) return;
  if (typeof reaction === 'function') reaction();
  else if (isList(reaction)) for (const action of reaction) action && dispatch(action);
  else dispatch(reaction);
}

const isList = (reaction: UnknownAction | ActionList): reaction is ActionList => Array.isArray(reaction);
