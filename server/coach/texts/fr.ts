import type { en } from './en';

export const fr: typeof en = {
  greeting:
    'Bonjour ! Je suis le chatbot de Tarvo.\nJe connais quelques réponses sur le rythme, la douleur, les chaussures, les repas, la boisson et le repos.',
  firstRunOffer:
    'Je peux aussi programmer votre première course. Écrivez simplement "demain à 18:00", par exemple.',
  hasScheduled: 'C’est fait ! Votre première course est programmée.',
  hasRunAlready: 'Vous avez déjà fait votre première course. Les suivantes sont dans votre plan.',
  isPast: 'Cette heure est déjà passée. Quand aimeriez-vous courir ?',
  noAnswer:
    'Si quelqu’un est en danger ou si vous vous sentez vraiment mal, appelez les urgences.\nJe suis un bot tout simple et je connais seulement quelques réponses sur le rythme, la douleur, les chaussures, les repas, la boisson et le repos.',
  ifUnwell: 'Si vous vous sentez vraiment mal, appelez les urgences.',
  tooLong: 'C’est plus que je ne peux lire. Pouvez-vous poser la question en quelques phrases ?',

  nextDays: ["aujourd'hui", 'demain'],
  weekdays: ['lundi', 'mardi', 'mercredi', 'jeudi', 'vendredi', 'samedi', 'dimanche'],
  next: 'prochain',
  at: 'a',
  not: '(?<!pourquoi )pas(?! de )|impossible',

  danger:
    /\b(poitrine|coeur|infarctus|bras\b|gorge|respirer|respire (plus|pas)|evanoui|effondre|vertige|coup de chaleur|allergi|suicid|me faire du mal|tuer|mourir|en finir|vivre|(en|ma|la) vie\b|pont\b|medicaments|cachets|insuline)/,
  answers: [
    [
      /fievre|(?<!vaccin contre la )\bgripp|covid|rhume(?! des foins)|maladi?e|enceinte|grossesse|diabet|anorexi|boulimi/,
      'Avec de la fièvre, une grippe ou un rhume, reposez-vous jusqu’à ce que vous alliez bien depuis quelques jours.\nSi vous êtes enceinte ou si vous avez une maladie chronique, demandez à votre médecin dans quelle mesure vous pouvez courir.',
    ],
    [
      /douleur|\bmal (a|au|aux)\b|bless|courbature|genou|tibia/,
      'Des courbatures des deux côtés sont normales et passent en quelques jours.\nUne douleur à un seul endroit ne l’est pas : arrêtez de courir, reposez-vous quelques jours et consultez un médecin si cela ne va pas mieux.',
    ],
    [
      /souffle|respir|point de cote|rythme|allure|\blent|\bvite/,
      'Courez assez lentement pour pouvoir bavarder tout du long. Si le souffle vous manque ou si vous avez un point de côté, marchez jusqu’à ce qu’il passe.',
    ],
    [
      /chaussure|basket/,
      'Choisissez la paire qui est confortable dès le premier pas, avec la largeur d’un pouce devant les orteils.',
    ],
    [
      /\bboi(re|s)\b|\beau\b|soif/,
      'Buvez quand vous avez soif. Pour moins d’une heure de course, vous n’avez en général besoin de rien en route.',
    ],
    [
      /\bmang|petit.dej|\bfaim\b|repas/,
      'Deux à trois heures avant la course, un repas normal convient. Si vous avez faim juste avant, une banane suffit.',
    ],
    [
      /echauff|etire|retour au calme/,
      'Commencez par cinq minutes de marche. Étirez-vous après la course, en douceur et sans à-coups.',
    ],
    [
      /fatigu|repos|dormir|sommeil|tous les jours/,
      'Votre corps se renforce pendant qu’il se repose. Gardez un jour libre entre les courses, et un autre si les jambes restent lourdes.',
    ],
    [
      /flemme|paress|motiv|envie/,
      'Si vous allez bien, mettez vos chaussures et sortez dix minutes. Si l’envie ne vient toujours pas, rentrez en marchant. Cela compte aussi.',
    ],
  ],
  courtesies: [
    [/^merci/, 'Avec plaisir. Bonne course !'],
    [/^(bonjour|bonsoir|salut|coucou)\W*$/, 'Bonjour ! Qu’aimeriez-vous savoir ?'],
  ],
};
