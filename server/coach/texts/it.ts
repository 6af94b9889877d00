import type { en } from './en';

export const it: typeof en = {
  greeting: 'Ciao! Sono il chatbot di Tarvo.',
  firstRunOffer:
    'Posso anche programmare la tua prima corsa per domani. Scrivi per esempio "domani alle 18:00".',
  hasScheduled: 'Fatto! La tua prima corsa è programmata.',
  knownWords: 'Conosco solo queste parole:',
  emergency: 'Se qualcuno è in pericolo o ti senti molto male, chiama il numero di emergenza.',

  tomorrow: 'domani',
  at: 'alle(?: ore)?',

  advice: {
    ritmo:
      'Corri così piano da poter chiacchierare per tutta la strada. Se ti manca il fiato o ti fa male la milza, cammina finché passa.',
    scarpe:
      'Scegli il paio che è comodo fin dal primo passo, con la larghezza di un pollice davanti alle dita.',
    acqua: 'Bevi quando hai sete. Nelle corse di meno di un’ora di solito per strada non serve niente.',
    cibo: 'Due o tre ore prima della corsa va bene un pasto normale. Se hai fame poco prima, basta una banana.',
    riposo:
      'Il corpo diventa più forte mentre riposa. Lascia un giorno libero tra le corse, e un altro se le gambe restano pesanti.',
  },
};
