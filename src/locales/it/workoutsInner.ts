/**
 * Holds Italian interface strings for workout screens, looked up by property name, with no
 * placeholders to fill.
 */
export const workoutsInner = {
  outdoor: "All'aperto",
  indoor: 'Al chiuso',
  gotIt: 'Ho capito',
  quickTipBefore: 'Suggerimento rapido prima di cominciare',
  youCanJump: 'Tieni premuto un esercizio per passare direttamente a quello.',
  theseActionsWillNot: 'Queste azioni non avranno alcun impatto sui tuoi dati.',
};
