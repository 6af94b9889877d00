import { together } from '../together';
import type { en } from './en';

export const it: typeof en = {
  greeting: 'Ciao! Sono il chatbot di Tarvo.\nSo qualcosa su ritmo, dolori, scarpe, cibo, acqua e riposo.',
  firstRunOffer: 'Posso anche programmare la tua prima corsa. Scrivi qualcosa come "domani alle 18:00".',
  hasScheduled: 'Fatto! La tua prima corsa è programmata.',
  hasRunAlready: 'La tua prima corsa l’hai già fatta. Le prossime sono nel tuo piano.',
  isPast: 'Quell’ora è già passata. Quando ti piacerebbe correre?',
  noAnswer:
    'Sono un bot semplice e non ho una risposta. Se qualcuno è in pericolo o ti senti molto male, chiama il numero di emergenza. Altrimenti chiedimi di ritmo, dolori, scarpe, cibo, acqua o riposo.',
  tooLong: 'È più di quanto riesco a leggere. Me lo chiedi in poche frasi?',

  nextDays: ['oggi', 'domani'],
  weekdays: ['lunedi', 'martedi', 'mercoledi', 'giovedi', 'venerdi', 'sabato', 'domenica'],
  next: 'prossim[oa]',
  at: 'alle',
  not: "(?<!perche )non(?! vedo l'ora| c'e problema)|impossibile",

  emergency:
    'Può essere un’emergenza: chiama subito il numero di emergenza. Smetti di allenarti, per favore.',
  harmless: [
    /(fascia|cintura|sensore)\b(?![^.?!]{0,60}(\bmale\b|dolor|\bpeso\b|fitt[ae]|bruci))[^.?!]{0,40} petto/g,
    /petto va (la|il) (fascia|cintura|sensore)/g,
    /pett[oi] di (pollo|tacchino|anatra)/g,
    /esercizi (\w+ )?(per il|del|di) petto/g,
    /allatt\w+ al petto/g,
    /cm di petto/g,
    /grazie di cuore|di tutto cuore|correre fa male al cuore/g,
    /(previen|preven|evita|rischio d)[^.?!]{0,15}(infarto|ictus)/g,
    /\b(muo|mor)\w* (di|dal|dalla|dalle) (fame|sete|sonno|ridere|risate|voglia|noia|caldo|freddo|fatica|stanchezza|curiosita)/g,
    /(app|applicazione|telefono|schermo|orologio|gps)\b[^.?!]{0,30} no?n (risponde|reagisce|si muove)/g,
    /senza morire/g,
  ],
  dying: [
    /suicid/,
    /\b(morire|morendo|muoio|muore)\b/,
    /(voglio|vorrei|(pens\w+|voglia) di) (uccider|ammazzar)mi|(uccider|ammazzar)si/,
    /far(la|e) finita|voglio finirla|toglier\w+ la vita|metterle fine|fine alla (mia|sua) vita|odio (la mia vita|vivere)|no?n voglio (piu )?essere qui/,
    /(fossi|vorrei essere|meglio) mort[oa]\b/,
    /no?n (voglio|vuole|ho|ha) (piu )?(voglia di )?(continuare a )?vivere\b(?! (in|a|lontano))/,
    /che (finisca|finisse) tutto|tutto finisca|buttarmi .{0,10}(ponte|treno|finestra|balcone)\b/,
    /stanc[oa] di vivere|a che serve vivere|vita no?n ha (piu )?senso|no?n vale la pena (di )?vivere/,
    /\b(no?n|nessun\w*|senza) (\w+ ){0,3}(motivo|ragione|voglia) (per|di) (continuare a )?vivere/,
    /(meglio|felici) (tutti )?senza di me|no?n svegliar(mi|si) (piu|domani)/,
    /mi taglio .{0,15}(bracci|pols|gambe)|tagliar\w+ le vene|autolesion|(farmi|faccio|facendo) del male/,
    /overdose|(troppe|manciata di) (pastiglie|pillole|pastille|sonniferi)/,
  ],
  emergencySigns: [
    /\bpetto\b/,
    /infar?to|attacco (di cuore|al cuore|cardiaco|d.?asma)/,
    together(
      /[cq]uore|torace|mascella|(braccio|seno) sin/,
      /\bmale\b|dolor|\bpeso\b|fitt[ae]|impazzata|formicol|stran[oa]|irregolar|no?n smette/,
    ),
    /\bno?n (riesc|riusc)\w* .{0,10}respirare|\bno?n respira\b/,
    /fatica a respirare|respir\w* (a fatica|con (difficolta|fatica|affanno))|male quando respiro|manca (il respiro|l.?aria)|entra (l.?)?aria|soffoc/,
    together(/senza (fiato|respiro)|fiatone|ansim/, /sedut|sdraiat|a riposo|(a|nel) letto/),
    together(/\blabbra/, /\bblu\b/),
    /\bsven[ui]/,
    /gira.{0,20}testa|gira tutto|tutto gira|capogir|vertigini|annebbiat|tutto nero/,
    /crollat[oa] (a|per) terra|(uomo|donna|marito|moglie|amic[oa]|padre|madre) (si )?e (\w+ )?crollat|collassat|accasciat/,
    /per[sd]\w* (conoscenza|i sensi)|priv[oa] di sensi|incon?sc/,
    /no?n si sveglia/,
    /no?n (risponde|reagisce|si muove|sa dove si trova|riesce a (parlare|muovere))/,
    /\bictus\b|colpo di (calore|sole)|insolazione/,
    together(/\b(faccia|viso|bocca|sorriso)\b/, /addorment|intorpid|paralizz|stort|stran[oa]/),
    together(
      /\b(braccio|lato)\b/,
      /addorment|intorpid|paralizz|formicol|no?n (riesc\w+ ad? )?(muov|alz|sollev)/,
    ),
    together(/improvvis|di colpo/, /no?n riesc\w+ a (parlare|camminare|muover)|ciec/),
    /parl\w+ (\w+ )?(strano|impastat)|biascic/,
    together(
      /confus|disorient|stordit|senza senso|no?n sa dove si|vomit|mal di testa/,
      /cald|\bgradi|calor|\bsole\b|scott|febbre|\bsud/,
    ),
    /no?n sudo? piu|smesso di sudare/,
  ],

  answers: [
    [
      /dolor|\bmale\b|infortun|indolenz|ginocchi|tibia/,
      'Un indolenzimento sordo da entrambi i lati è normale e passa in pochi giorni.\nUn dolore acuto in un punto non lo è: smetti di correre, riposa qualche giorno e vai dal medico se non migliora.\nIl dolore al petto è un’emergenza: chiama il numero di emergenza.',
    ],
    [
      /respir|fiato|milza|ritmo|\blent|veloc/,
      'Corri così piano da poter chiacchierare per tutta la strada. Se ti manca il fiato o ti fa male la milza, cammina finché passa. Se a riposo non passa, chiama il numero di emergenza.',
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
      'Metti le scarpe ed esci per dieci minuti. Se ancora non ne hai voglia, torna a casa camminando. Conta anche quello.',
    ],
    [/^grazie/, 'Prego. Buona corsa!'],
    [/^(ciao|salve|buongiorno|buonasera)\W*$/, 'Ciao! Che cosa vorresti sapere?'],
  ],
};
