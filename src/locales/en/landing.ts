export const landing = {
  theEasiestToFollowRunningPlan:
    'The easiest-to-follow running plan for weight loss. Become a new version of yourself.',
  whatsYourEmail: "What's your email?",
  havingTrouble: 'Having trouble logging in?',
  support: 'Contact support',
  trouble: 'Trouble logging in',
  areAnswersYours: "We don't know this address yet. Are the answers on this phone yours?",
  useThisAddress: 'Yes, use this address',
  imSomebodyElse: "No, I'm somebody else",
};
