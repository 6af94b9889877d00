/**
 * Supplies Spanish interface text under fixed keys; reword values freely, but renaming a key
 * breaks its readers.
 */
export const workoutsInner = {
  outdoor: 'Al aire libre',
  indoor: 'Interior',
  gotIt: 'Entendido',
  quickTipBefore: 'Consejo rápido antes de empezar',
  youCanJump: 'Mantén pulsado un ejercicio para ir directamente a él.',
  theseActionsWillNot: 'Estas acciones no tendrán ningún impacto en tus datos.',
};
