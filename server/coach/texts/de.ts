import type { en } from './en';

export const de: typeof en = {
  greeting:
    'Hallo! Ich bin der Chatbot von Tarvo.\nIch weiß ein bisschen was über Tempo, Schmerzen, Schuhe, Essen, Trinken und Pausen.',
  firstRunOffer: 'Ich kann auch deinen ersten Lauf einplanen. Schreib einfach etwas wie „morgen um 18:00“.',
  hasScheduled: 'Erledigt! Dein erster Lauf ist eingeplant.',
  hasRunAlready: 'Deinen ersten Lauf hast du schon geschafft. Die nächsten stehen in deinem Plan.',
  isPast: 'Diese Zeit ist schon vorbei. Wann möchtest du laufen?',
  noAnswer:
    'Wenn jemand in Gefahr ist oder es dir richtig schlecht geht, wähl den Notruf.\nIch bin ein einfacher Bot und weiß nur ein bisschen was über Tempo, Schmerzen, Schuhe, Essen, Trinken und Pausen.',
  ifUnwell: 'Wenn es dir richtig schlecht geht, wähl den Notruf.',
  tooLong: 'Das ist mehr, als ich lesen kann. Magst du es in ein paar Sätzen fragen?',

  nextDays: ['heute', 'morgen'],
  weekdays: ['montag', 'dienstag', 'mittwoch', 'donnerstag', 'freitag', 'samstag', 'sonntag'],
  next: '(?:nae?chste|kommende)[nrm]?',
  at: 'um',
  not: '(?<!warum )nicht|keine|unmoglich',

  danger:
    /\b(brust|herz|arm\b|hals|luft|atmen|atmet nicht|ohnm|schwind|schwarz vor|umgekippt|zusammengebrochen|hitzschlag|allergi|selbstmord|suizid|(mir|mich) selbst (weh|verletz)|mir (was|etwas) an(zu)?tu|umbring|sterb|(weiter(zu)?)?leben(?!smittel)|brucke|(schlaf)?tabletten|insulin)/,
  answers: [
    [
      /\bfieb|gripp(?!eimpf)|covid|corona|erkae?lt|krank(?!en)|schwanger|diabet|anore[kx]|magersu|bulimi/,
      'Ruh dich bei Fieber, Grippe oder einer Erkältung aus, bis es dir ein paar Tage lang wieder gut geht.\nWenn du schwanger bist oder eine chronische Krankheit hast, lass dich ärztlich beraten, wie viel Laufen dir guttut.',
    ],
    [
      /schmerz|\bweh\b|verletz|muskelkater|\bknie|schienbein/,
      'Dumpfer Muskelkater auf beiden Seiten ist normal und vergeht in ein paar Tagen.\nEin Schmerz an einer einzelnen Stelle ist es nicht: Hör auf zu laufen, ruh dich ein paar Tage aus und lass dich untersuchen, wenn es nicht besser wird.',
    ],
    [
      /atem|atme|seitenstech|tempo|langsam|schnell/,
      'Lauf so langsam, dass du die ganze Zeit plaudern könntest. Wenn dir die Luft ausgeht oder du Seitenstechen bekommst, geh, bis es vorbei ist.',
    ],
    [
      /schuh/,
      'Nimm das Paar, das vom ersten Schritt an bequem ist, mit einer Daumenbreite Platz vor den Zehen.',
    ],
    [
      /trink|wasser|durst/,
      'Trink, wenn du Durst hast. Bei Läufen von weniger als einer Stunde brauchst du unterwegs meistens nichts.',
    ],
    [
      /\bess|gegessen|fruhstuck|hunger/,
      'Zwei bis drei Stunden vor dem Lauf ist eine normale Mahlzeit gut. Hast du kurz vorher Hunger, reicht eine Banane.',
    ],
    [
      /aufwarm|dehn|warm.?up|cool.?down/,
      'Geh die ersten fünf Minuten. Dehne dich nach dem Lauf, sanft und ohne zu wippen.',
    ],
    [
      /\bmude|pause|ausruh|ruhetag|schlaf|jeden tag/,
      'Dein Körper wird stärker, während er sich ausruht. Mach zwischen den Läufen einen Tag Pause, und noch einen, wenn die Beine schwer bleiben.',
    ],
    [
      /\bfaul|motiv|keine lust/,
      'Wenn es dir gut geht, zieh die Schuhe an und geh zehn Minuten raus. Wenn du dann immer noch keine Lust hast, geh nach Hause. Auch das zählt.',
    ],
  ],
  courtesies: [
    [/^(vielen )?dank/, 'Gern geschehen. Viel Spaß beim Laufen!'],
    [/^(hi|hallo|hey|moin|servus)\W*$/, 'Hallo! Was möchtest du wissen?'],
  ],
};
