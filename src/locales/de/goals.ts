export const goals = {
  focus: 'Fokus',
  weightLost: '{{amount}} abgenommen',
  distanceRan: '{{amount}} gelaufen',
  weightLeft: '{{amount}} verbleibend',
  distanceLeft: '{{amount}} verbleibend',
  nOfMMilestonesDone: '{{n}} von {{m}} Meilensteinen erreicht',
  leftUntil: '{{amount}} verbleibend bis {{date}}',
  statusAhead: 'Du bist deinem Plan voraus! Vielleicht erreichst du dein Ziel sogar früher.',
  statusOnTrack: 'Du liegst genau im Plan. Wenn du so weitermachst, hast du dein Ziel bald erreicht!',
  statusBehind:
    'Du bist auf dem richtigen Weg. Denk daran: Jeder kleine Schritt bringt dich deinem Ziel näher.',
  statusRegressed:
    'Dein Gewicht kann steigen, weil du Muskeln aufbaust oder Wasser einlagerst. Regelmäßiges Training hilft dir, es in den Griff zu bekommen.',
};
