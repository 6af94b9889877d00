import type { en } from './en';

export const it: typeof en = {
  greeting: 'Ciao! Sono il chatbot di Tarvo.\nSo qualcosa su ritmo, dolori, scarpe, cibo, acqua e riposo.',
  firstRunOffer: 'Posso anche programmare la tua prima corsa. Scrivi qualcosa come "domani alle 18:00".',
  hasScheduled: 'Fatto! La tua prima corsa è programmata.',
  hasRunAlready: 'La tua prima corsa l’hai già fatta. Le prossime sono nel tuo piano.',
  isPast: 'Quell’ora è già passata. Quando ti piacerebbe correre?',
  noAnswer:
    'Se qualcuno è in pericolo o ti senti molto male, chiama il numero di emergenza.\nSono un bot semplice e so solo qualcosa su ritmo, dolori, scarpe, cibo, acqua e riposo.',
  ifUnwell: 'Se ti senti molto male, chiama il numero di emergenza.',
  tooLong: 'È più di quanto riesco a leggere. Me lo chiedi in poche frasi?',

  nextDays: ['oggi', 'domani'],
  weekdays: ['lunedi', 'martedi', 'mercoledi', 'giovedi', 'venerdi', 'sabato', 'domenica'],
  next: 'prossim[oa]',
  at: 'alle',
  not: "(?<!perche )non(?! vedo l'ora| c'e problema)|impossibile",

  danger:
    /\b(petto|cuore|infarto|braccio|gola|respirare|non respir|sven[iu]|collass|testa|vertigini|colpo di calore|allergic|suicid|farmi del male|uccider|ammazzar|morire|farla finita|vivere|(mia|la|della) vita\b|ponte\b|pillole|pastiglie|insulina)/,
  answers: [
    [
      /febbr(?!e da fieno|aio)|(l'|n'|di |ho |una )influenza|sono influenzat|covid|raffredd(or(?!e da fieno)|at)|malat|incinta|gravidanza|diabet|anoressi|bulimi/,
      'Con febbre, influenza o raffreddore, riposa finché non stai di nuovo bene da qualche giorno.\nSe sei incinta o hai una malattia cronica, chiedi al tuo medico quanto puoi correre.',
    ],
    [
      /dolor|\bmale\b|infortun|indolenz|ginocchi|tibia/,
      'Un indolenzimento sordo da entrambi i lati è normale e passa in pochi giorni.\nUn dolore in un solo punto non lo è: smetti di correre, riposa qualche giorno e vai dal medico se non migliora.',
    ],
    [
      /respir|fiato|milza|ritmo|\blent|veloc/,
      'Corri così piano da poter chiacchierare per tutta la strada. Se ti manca il fiato o ti fa male la milza, cammina finché passa.',
    ],
    [
      /scarp/,
      'Scegli il paio che è comodo fin dal primo passo, con la larghezza di un pollice davanti alle dita.',
    ],
    [
      /\bbere\b|\bbev|acqua|\bsete\b/,
      'Bevi quando hai sete. Nelle corse di meno di un’ora di solito per strada non serve niente.',
    ],
    [
      /\bmangi|colazione|\bfame\b|\bcibo/,
      'Due o tre ore prima della corsa va bene un pasto normale. Se hai fame poco prima, basta una banana.',
    ],
    [
      /riscald|stretching|allung|defatic/,
      'Inizia con cinque minuti di camminata. Fai stretching dopo la corsa, con dolcezza e senza molleggiare.',
    ],
    [
      /\bstanc|ripos|dorm|sonno|tutti i giorni|ogni giorno/,
      'Il corpo diventa più forte mentre riposa. Lascia un giorno libero tra le corse, e un altro se le gambe restano pesanti.',
    ],
    [
      /pigr|motiv|voglia/,
      'Se stai bene, metti le scarpe ed esci per dieci minuti. Se ancora non ne hai voglia, torna a casa camminando. Conta anche quello.',
    ],
  ],
  courtesies: [
    [/^grazie/, 'Prego. Buona corsa!'],
    [/^(ciao|salve|buongiorno|buonasera)\W*$/, 'Ciao! Che cosa vorresti sapere?'],
  ],
};
