import type { UnknownAction } from '@reduxjs/toolkit';
import { dispatch } from '@/core/dispatchService';

type Empty = false | null | undefined | 0 | '';

/** Store actions in their order. Empty entries are left out, so that a condition can stand in the list. */
export type ActionList = readonly (UnknownAction | Empty)[];

/** What follows an answer: a function, one store action or several. */
export type CallbackOrActions = (() => void) | UnknownAction | ActionList | Empty;

export function fire(reaction: CallbackOrActions) {
  if (!reaction) return;
  if (typeof reaction === 'function') reaction();
  else if (isList(reaction)) for (const action of reaction) action && dispatch(action);
  else dispatch(reaction);
}

const isList = (reaction: UnknownAction | ActionList): reaction is ActionList => Array.isArray(reaction);
