/** What a person had just done when the app asks for a review in the app store. */
export const FeedbackSources = {
  FIRST_RUN: 'first_run',
  NEW_SESSION_SECOND_RUN: 'new_session_second_run',
  THIRD_RUN: 'third_run',
  ASSESSMENT: 'assessment',
} as const;
export type FeedbackSources = (typeof FeedbackSources)[keyof typeof FeedbackSources];

export const FeedbackTypes = { INPUT: 'input', NPS: 'nps' } as const;
export type FeedbackTypes = (typeof FeedbackTypes)[keyof typeof FeedbackTypes];

export const FeedbackDomains = {
  PLAN_INTERCEPT: 'plan_intercept',
  DONT_LIKE_TARVO: 'dont_like_tarvo',
} as const;
export type FeedbackDomains = (typeof FeedbackDomains)[keyof typeof FeedbackDomains];
