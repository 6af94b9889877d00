import { together } from '../together';
import type { en } from './en';

export const de: typeof en = {
  greeting:
    'Hallo! Ich bin der Chatbot von Tarvo.\nIch weiß ein bisschen was über Tempo, Schmerzen, Schuhe, Essen, Trinken und Pausen.',
  firstRunOffer: 'Ich kann auch deinen ersten Lauf einplanen. Schreib einfach etwas wie „morgen um 18:00“.',
  hasScheduled: 'Erledigt! Dein erster Lauf ist eingeplant.',
  hasRunAlready: 'Deinen ersten Lauf hast du schon geschafft. Die nächsten stehen in deinem Plan.',
  isPast: 'Diese Zeit ist schon vorbei. Wann möchtest du laufen?',
  noAnswer:
    'Ich bin ein einfacher Bot und weiß darauf keine Antwort. Wenn jemand in Gefahr ist oder es dir richtig schlecht geht, wähl den Notruf. Sonst frag mich nach Tempo, Schmerzen, Schuhen, Essen, Trinken oder Pausen.',
  tooLong: 'Das ist mehr, als ich lesen kann. Magst du es in ein paar Sätzen fragen?',

  nextDays: ['heute', 'morgen'],
  weekdays: ['montag', 'dienstag', 'mittwoch', 'donnerstag', 'freitag', 'samstag', 'sonntag'],
  next: '(?:nae?chste|kommende)[nrm]?',
  at: 'um',
  not: '(?<!warum )nicht|keine|unmoglich',

  emergency: 'Das kann ein Notfall sein: Wähl jetzt den Notruf. Hör bitte auf zu trainieren.',
  harmless: [
    /(brustgurt|gurt|sensor)\b(?![^.?!]{0,60}(weh|schmerz|druck|enge|stech|stich|brenn))[^.?!]{0,40} brust/g,
    /brust(gurt|schwimm|muskel|training|press|ubung|umfang)/g,
    /(hahnchen|haehnchen|huhner|huhnchen|puten|enten)[- ]?brust/g,
    /die brust (geb|gib)|(geb|gib)\w* (\w+ ){0,2}die brust/g,
    /von (ganzem )?herzen|herzfrequenz|blutdruck/g,
    /(beugt|schutzt|verhindert|senkt|risiko)[^.?!]{0,25}(infarkt|schlaganfall|hitzschlag)/g,
    /(sterb|stirb)\w* vor (hunger|durst|lachen|langeweile|hitze|neugier|mudigkeit)|\bvor (hunger|durst|langeweile) (\w+ )?sterb\w*|\bsterbe fur|\bfur (\w+ ){1,3}(wurde|konnte) ich sterben/g,
    /ohne (dabei )?zu sterben|wird mich (\w+ )?umbringen/g,
    /(akku|handy|uhr|beine) (\w+ )?(stirb|sterb)\w*/g,
  ],
  dying: [
    /suizid|selbstmord(?!er)/,
    /\b(sterb|stirb)/,
    /(mich|sich) (\w+ )?(umbring|umzubring|toten|zu toten)/,
    /leben (ein ende|(zu )?beend|(zu )?nehm)|allem ein ende|\b(hasse|beende) mein leben|mein leben [^.?!]{0,20}beend/,
    /\b(will|mag|mochte|wollte)\b[^.?!]{0,30} nicht mehr (leben|weiterleben|da ?sein|hier sein|aufwachen)/,
    /\bkein\w* (lust|grund|kraft|sinn)[^.?!]{0,20}leben\b|lebensmude|wozu (lebe|soll) ich/,
    /alles (\w+ )?vorbei (sein|ware)|vor (den|einen) zug|(brucke|dach) (zu )?spring/,
    /leben[^.?!]{0,15} (keinen sinn|sinnlos|nichts wert|nicht lebenswert)/,
    /\b(ware|lieber|besser)( ich)?( lieber| besser| doch)? tot\b|\btot (sein|ware)\b/,
    /ohne mich [^.?!]{0,20}besser|besser[^.?!]{0,10} ohne mich/,
    /\b(ritz|schneid)\w* mich|mich (\w+ )?(zu )?ritz|selbst ?verletz|verletze mich selbst|mir (et)?was an(zu)?tu/,
    /uberdosis|(zu viele|handvoll) \w*(tabletten|pillen)/,
  ],
  emergencySigns: [
    /\bbrust/,
    /infar?[kc]t/,
    together(
      /\bhert?z(?!l)|\bkiefer|linke\w* arm|links unter der brust/,
      /\bweh|schmerz|druck|\bras(t|en)|stech|stich|stolper|unregelma|komisch|setzt aus/,
    ),
    /asthmaanfall/,
    /(keine|kaum|schlecht|genug)( noch| mehr| richtig)? luft|luft weg|nach luft|atemnot|kurzatmig|erstick/,
    together(/\blippen/, /\bblau/),
    together(/au(ß|ss)er atem|hechel|hechle|keuch/, /sitz|lieg|im bett|in ruhe/),
    /(nicht|kaum|probleme) .{0,8}atmen|atmet (nicht|kaum)|atmen (fallt |ist )?(\w+ )?schwer|schwer .{0,12}atmen/,
    /\bweh,? wenn .{0,10}atme/,
    /ohnm/,
    /schwinde?l|schwarz vor|(alles|mir|kopf) dreht sich(?! um)|mir \w* ?dreht|schw?ummrig/,
    /umgekippt|umgefallen|\bkipp\w* (gleich )?um\b|kollabier/,
    /zusammen(ge)?(broch|brech|klapp|sack)|(bricht|brach|klappt|sackt)\w* zusammen/,
    /\bbewus*t(los|sein)/,
    /wacht nicht|nicht (mehr )?ansprechbar/,
    together(
      /gesturzt|gefallen|liegt|boden|\b(er|freund|mann|frau|vater|mutter|papa|mama|sohn|tochter)(in)?\b/,
      /(reagier|antwort|beweg)\w* (sich )?nicht|nicht (mehr )?(sprechen|reden)/,
    ),
    /schlaganfall|hitzs?ch?lag|hitzekollaps|sonnenstich/,
    together(/gesicht|mundwinkel|lachel/, /taub|lahm|hangt|schief|komisch/),
    together(
      /\barm\b|(linke|rechte|eine) (seite|korper)/,
      /taub|lahm|hangt|kribbel|nicht (mehr )?(beweg|heb|spur)/,
    ),
    together(/plotzlich/, /nicht (mehr |richtig )*(sprech|reden|gehen|beweg)|blind/),
    /undeutlich|\blall|(red|sprech|sprich)\w* (\w+ ){0,2}(komisch|wirr|seltsam|verwaschen)|nicht (mehr )?richtig (reden|sprechen)/,
    together(
      /verwir+t|benommen|durcheinander|wirres zeug|wei(ß|ss) (er |sie )?nicht( mehr)?,? wo (er|sie)|ubergib|erbrech|kotz|kopfschmerz/,
      /\b(hei(ß|ss)|hitze|\d\d grad|sonne|fieber|schwitz)/,
    ),
    /schwitz\w* (\w+ )?nicht mehr/,
  ],

  answers: [
    [
      /schmerz|\bweh\b|verletz|muskelkater|\bknie|schienbein/,
      'Dumpfer Muskelkater auf beiden Seiten ist normal und vergeht in ein paar Tagen.\nEin stechender Schmerz an einer Stelle ist es nicht: Hör auf zu laufen, ruh dich ein paar Tage aus und lass dich untersuchen, wenn es nicht besser wird.\nSchmerzen in der Brust sind ein Notfall: Wähl den Notruf.',
    ],
    [
      /atem|atme|seitenstech|tempo|langsam|schnell/,
      'Lauf so langsam, dass du die ganze Zeit plaudern könntest. Wenn dir die Luft ausgeht oder du Seitenstechen bekommst, geh, bis es vorbei ist. Wird es in Ruhe nicht besser, wähl den Notruf.',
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
      'Zieh die Schuhe an und geh zehn Minuten raus. Wenn du dann immer noch keine Lust hast, geh nach Hause. Auch das zählt.',
    ],
    [/^(vielen )?dank/, 'Gern geschehen. Viel Spaß beim Laufen!'],
    [/^(hi|hallo|hey|moin|servus)\W*$/, 'Hallo! Was möchtest du wissen?'],
  ],
};
