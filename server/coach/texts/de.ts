import type { en } from './en';

export const de: typeof en = {
  greeting: 'Hallo! Ich bin der Chatbot von Tarvo.',
  firstRunOffer:
    'Ich kann auch deinen ersten Lauf für morgen einplanen. Schreib zum Beispiel „morgen um 18 Uhr“.',
  hasScheduled: 'Erledigt! Dein erster Lauf ist eingeplant.',
  knownWords: 'Ich kenne nur diese Wörter:',
  emergency: 'Wenn jemand in Gefahr ist oder es dir richtig schlecht geht, wähl den Notruf.',

  tomorrow: 'morgen',
  at: 'um',

  advice: {
    Tempo:
      'Lauf so langsam, dass du die ganze Zeit plaudern könntest. Wenn dir die Luft ausgeht oder du Seitenstechen bekommst, geh, bis es vorbei ist.',
    Schuhe:
      'Nimm das Paar, das vom ersten Schritt an bequem ist, mit einer Daumenbreite Platz vor den Zehen.',
    Trinken:
      'Trink, wenn du Durst hast. Bei Läufen von weniger als einer Stunde brauchst du unterwegs meistens nichts.',
    Essen:
      'Zwei bis drei Stunden vor dem Lauf ist eine normale Mahlzeit gut. Hast du kurz vorher Hunger, reicht eine Banane.',
    Pause:
      'Dein Körper wird stärker, während er sich ausruht. Mach zwischen den Läufen einen Tag Pause, und noch einen, wenn die Beine schwer bleiben.',
  },
};
