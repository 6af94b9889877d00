export const goals = {
  focus: 'Focus',
  weightLost: '{{amount}} lost',
  distanceRan: '{{amount}} run completed',
  weightLeft: '{{amount}} left',
  distanceLeft: '{{amount}} left',
  nOfMMilestonesDone: '{{n}} of {{m}} milestones done',
  leftUntil: '{{amount}} left until {{date}}',
  statusAhead: 'You are ahead of the game! You might reach your goal earlier.',
  statusOnTrack: 'You are on track, if you keep going like this you are going to crush your goal in no time!',
  statusBehind: 'You are getting there. Remember, every small step is getting you closer to your goal.',
  statusRegressed:
    'Your weight might increase due to muscle gain or water retention. Consistent training can help manage it.',
} as const;
