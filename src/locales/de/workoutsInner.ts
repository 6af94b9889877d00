export const workoutsInner = {
  outdoor: 'Outdoor',
  indoor: 'Indoor',
  gotIt: 'Verstanden',
  quickTipBefore: 'Ein kleiner Tipp, bevor du loslegst',
  youCanJump:
    'Zum Wechseln oder Überspringen einer bestimmten Übung musst du deinen Finger einfach länger auf dem entsprechenden Abschnitt halten.',
  theseActionsWillNot: 'Keine Sorge, diese Aktionen haben keinen Einfluss auf deinen Plan.',
};
