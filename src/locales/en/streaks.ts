export const streaks = {
  // Streak widget and lost streak.
  nRunStreak: '{{count}}-run streak',
  nRunStreak_plural: '{{count}}-run streak',
  nRunStreakLeft: '{{count}} more runs to {{streak}}-run streak',
  oneRunStreakLeft: '{{count}} more run to {{streak}}-run streak',
  nRunStreakLost: '{{count}}-run streak lost!',
  nRunStreakLost_plural: '{{count}}-run streak lost!',
  someEndingsLead:
    'Some endings lead to new beginnings. Don’t give up just yet and unlock your running potential by starting a new streak.',

  // Streak pages after a run.
  nRunStreakExclamationPoint: '{{count}}-run streak!',
  nRunStreakExclamationPoint_plural: '{{count}}-run streak!',
  followingPlanInGrows:
    'Follow your plan to increase your streak. If you skip a run, the streak will be reset.',
  streak: 'Streak',
  wellDone: 'Well done!',
  youSuccessfullyCompleted:
    "Congrats on completing your {{count}}-run streak! With every run, you're guaranteed to up your running potential, so keep it going!",
  congrantsCompletingFirstStreak:
    "Congrats on completing your first run streak! With every run, you're guaranteed to up your running potential, so keep it going!",
  canYouMakeItToRuns: 'Can you make it to {{count}} runs?',
  begginersWhoCompleteTheirPlan:
    'Beginners who commit to their 2-week plan are 3 times more likely to build a habit and achieve their weight loss goal.',
  commitToRunning: 'Commit to running!',
  nRun: '{{count}} run',
  nRun_plural: '{{count}} runs',
  congratsFinishingFR: 'Congratulations on finishing your first run!',
  weAnalysedTheStats: 'We analyzed your stats and updated the plan so it would be personalized just for you.',
  imNotSure: 'I’m not sure...',
  yesICan: 'Yes, I can!',
  commitToMyGoal: 'Commit to my goal',
  seeMyPlan: 'See my plan',
  share: 'Share',

  // Trophies, medals and sharing.
  first: 'First',
  run: '{{count}} run',
  run_plural: '{{count}} runs',
  runs: 'Runs',
  congrats: 'Congrats',
  perfect_week: 'Perfect week',
  fiveK: '5K run',
  tenK: '10K run',
  fiveKMedalText:
    'Congrats on crushing your first milestone. Every run gets you closer to your goal, so keep going!',
  tenKMedaltext: '10K is no joke, and you smashed it like a boss. Congrats!',
  perfectWeek: 'Perfect week!',
  brilliantWork: 'Brilliant work – you aced this week’s workouts like a champ. Let’s keep it up!',
  trophyCase: 'Trophy case',
  youHaveEarnedThisFor:
    'You’ve earned this reward for completing a successful {{count}}-run streak, congratulations.',
  youHaveEarnedThisForFR: 'You’ve earned this reward for completing your first run, congratulations.',
  crushing5k: 'You got this reward for crushing the 5K milestone.',
  smashing10k: 'You got this reward for smashing the 10K milestone.',
  completingAllWorkouts: 'You got this reward for completing all your workouts for a week.',
  beProundShare: 'Be proud. Share it.',
  letYourFriendsAndFamily: 'Let your friends & family know about your accomplishment. Be proud together.',
  appPost: '{{app}} Post',
  more: 'More',

  // Streak calendar.
  myStreaks: 'My streaks',
  currentStreak: 'Current streak',
  nextMilestone: 'Next milestone',
  nextMilestoneOn: 'Next milestone on {{date}}',
} as const;
