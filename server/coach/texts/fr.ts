import type { en } from './en';

export const fr: typeof en = {
  greeting: 'Bonjour ! Je suis le chatbot de Tarvo.',
  firstRunOffer:
    'Je peux aussi programmer votre première course pour demain. Écrivez par exemple « demain à 18 h ».',
  hasScheduled: 'C’est fait ! Votre première course est programmée.',
  knownWords: 'Je ne connais que ces mots :',
  emergency: 'Si quelqu’un est en danger ou si vous vous sentez vraiment mal, appelez les urgences.',

  tomorrow: 'demain',
  at: 'a',

  advice: {
    allure:
      'Courez assez lentement pour pouvoir bavarder tout du long. Si le souffle vous manque ou si vous avez un point de côté, marchez jusqu’à ce qu’il passe.',
    chaussures:
      'Choisissez la paire qui est confortable dès le premier pas, avec la largeur d’un pouce devant les orteils.',
    boisson:
      'Buvez quand vous avez soif. Pour moins d’une heure de course, vous n’avez en général besoin de rien en route.',
    repas:
      'Deux à trois heures avant la course, un repas normal convient. Si vous avez faim juste avant, une banane suffit.',
    repos:
      'Votre corps se renforce pendant qu’il se repose. Gardez un jour libre entre les courses, et un autre si les jambes restent lourdes.',
  },
};
