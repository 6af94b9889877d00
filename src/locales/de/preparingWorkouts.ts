export const preparingWorkouts = {
  soon: 'Bald',
  estTime: 'Geschätzte Zeit',
  weArePreparingYourPlan: 'Wir erstellen gerade deinen Plan',
  weReAdjustingYourPlan:
    'Wir passen deinen Plan gerade an deine bisherigen Leistungen an. Es kann bis zu 30 Minuten dauern, bis er wieder erscheint.',
  ourCoachesWillAdjust:
    'Unsere Trainer und Ernährungsberater passen deinen Plan an deine Angaben an. Wir sagen dir Bescheid, sobald er fertig ist.',
};
