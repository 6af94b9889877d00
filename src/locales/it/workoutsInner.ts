export const workoutsInner = {
  outdoor: "All'aperto",
  indoor: 'Al chiuso',
  gotIt: 'Ho capito',
  quickTipBefore: 'Suggerimento rapido prima di cominciare',
  youCanJump: "Puoi passare all'esercizio scelto tenendolo premuto.",
  theseActionsWillNot: 'Queste attività non avranno alcun impatto sui tuoi dati.',
};
