export const workoutsInner = {
  outdoor: 'Al aire libre',
  indoor: 'Interior',
  gotIt: 'Entendido',
  quickTipBefore: 'Consejo rápido antes de empezar',
  youCanJump: 'Puedes ir directo a tu ejercicio preferido con un toque largo.',
  theseActionsWillNot: 'Estas acciones no tendrán ningún impacto en tus datos.',
};
