export const workoutsInner = {
  outdoor: 'Extérieur',
  indoor: 'En intérieur',
  gotIt: 'Ok',
  quickTipBefore: 'Conseil rapide avant de commencer',
  youCanJump: "Vous pouvez passer à l'exercice préféré en faisant un appui long.",
  theseActionsWillNot: "Ces actions n'auront pas d'impact sur vos données.",
};
