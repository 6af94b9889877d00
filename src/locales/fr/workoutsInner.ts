/**
 * Maps flat keys to French workout messages; double quotes let texts contain unescaped
 * apostrophes.
 */
export const workoutsInner = {
  outdoor: 'Extérieur',
  indoor: 'Intérieur',
  gotIt: 'Ok',
  quickTipBefore: 'Conseil rapide avant de commencer',
  youCanJump: "Vous pouvez passer à l'exercice de votre choix en faisant un appui long.",
  theseActionsWillNot: "Ces actions n'auront pas d'impact sur vos données.",
};
