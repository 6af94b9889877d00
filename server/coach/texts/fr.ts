import { together } from '../together';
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
    'Je suis un bot tout simple et je n’ai pas de réponse à cela. Si quelqu’un est en danger ou si vous vous sentez vraiment mal, appelez les urgences. Sinon, parlez-moi de rythme, de douleur, de chaussures, de repas, de boisson ou de repos.',
  tooLong: 'C’est plus que je ne peux lire. Pouvez-vous poser la question en quelques phrases ?',

  nextDays: ["aujourd'hui", 'demain'],
  weekdays: ['lundi', 'mardi', 'mercredi', 'jeudi', 'vendredi', 'samedi', 'dimanche'],
  next: 'prochain',
  at: 'a',
  not: '(?<!pourquoi )pas(?! de )|impossible',

  emergency:
    'Cela peut être une urgence : appelez les urgences maintenant. Arrêtez l’exercice, s’il vous plaît.',
  harmless: [
    /(ceinture|sangle|capteur)\b(?![^.?!]{0,60}(\bmal\b|douleur|poids|brul|pique))[^.?!]{0,40} (poitrine|thoracique)/g,
    /poitrine (de (poulet|dinde|porc|canard)|fumee)/g,
    /(forte|grosse|petite|tour de) poitrine/g,
    /exercices (de|pour) (la )?poitrine/g,
    /(du fond du|par|de bon) coeur/g,
    /(evite|previen|preven|protege|risque d)[^.?!]{0,15}(infarctus|crise cardiaque|\bavc\b)/g,
    /\b(meur|mour|mort)\w* (de |d.)(faim|soif|rire|envie|fatigue|sommeil|chaud|froid|ennui|curiosite|honte)/g,
    /(appli|application|telephone|ecran|montre|gps)\b[^.?!]{0,30} (repond|reagit|bouge) (plus|pas)/g,
    /sans mourir|failli mourir/g,
  ],
  dying: [
    /suicid/,
    /\b(mourir|meur[st]?)\b/,
    /(veux|voulais|vais|envie de|pense a) me tuer|\bse tuer\b(?! a)/,
    /(veux|veut|envie de) (plus|pas) (continuer a )?vivre\b(?! (en|a|dans|pres))|plus (envie|la force) de vivre|(marre|aucune raison|plus de raison|fatiguee?) de (vivre|la vie)/,
    /veux (plus|pas) etre la\b|que (tout|ca) s.?arrete|(jeter|sauter) .{0,15}(pont|train|fenetre|balcon)\b|a quoi bon vivre/,
    /vie (n.?a|a|ne vaut|vaut) (plus|pas|aucun)/,
    /(mieux|heureux) sans moi|(plus|pas|jamais) me reveiller( demain|$)/,
    /(envie|veux|veut|vais) (d.?)?en finir( avec (la|ma) vie| avec tout)?(?! avec)/,
    /fin a (mes|ses) jours|fin a (ma|sa) vie|\bvie [^.?!]{0,15} y mettre fin|deteste (ma vie|vivre)|(si j.?etais|(veux|voudrais) etre|serais mieux) morte?\b/,
    /scarifi|me (coupe|taillade) les (bras|veines|poignets|cuisses)|automutil|me (faire|fais) du mal/,
    /surdose|overdose|(trop de|poignee de) (medicaments|cachets|comprimes|somniferes)/,
  ],
  emergencySigns: [
    /\bpoitrine/,
    /infarctus|(crise|arret) cardiaque|crise d.?asthme/,
    together(
      /thora(x|c)|coeur|c.?ur\b|machoire|bras gauche|sein gauche/,
      /\bmal\b|douleur|serre|emballe|pince|engourd|bizarre|irreguli|poignard/,
    ),
    /(pas|plus|mal|peine|difficultes?)( a)? respirer|ne? respire (plus|pas)|mal (quand|en) .{0,10}respir|respire (tres )?(difficile|mal\b)/,
    together(/essouffle|halet/, /assis|allonge|couche|au repos|\blit\b/),
    together(/\blevres/, /\bbleu/),
    /manque d.?air|air n.?entre|etouf|(mal|pas|plus) a (trouver|reprendre) (mon|son) souffle/,
    /evanoui|tomb\w+ dans les (pommes|vapes)|malaise/,
    /vertige|tete .{0,15}tourne|tout tourne|(voile|tout) noir/,
    /(s.?est|est) (effondre|ecroule)/,
    /perd\w+ con[sn]|incons?ci[ae]n/,
    /se reveille (pas|plus)/,
    together(
      /tombe|allonge|par terre|\b(il|elle|amie?|mari|femme|pere|mere|fils|fille)\b/,
      /(repond|reagit|bouge) (plus|pas)|(peut|sait) (plus|pas) (parler|bouger|ou (il|elle) est)\b/,
    ),
    /\bavc\b|coup de chaleur|insolation/,
    together(/visage|bouche|sourire/, /engourd|paraly|de travers|bizarre|tombe d/),
    together(
      /\bbras\b|cote (gauche|droit)/,
      /engourd|paraly|pend\b|sens (plus|pas)|(peut|peux|arrive) (\w+ )?(plus|pas) .{0,5}(lever|bouger)/,
    ),
    together(/soudain|d.?un coup|tout a coup/, /(peux|peut) (plus|pas) (parler|marcher|bouger)|aveugle/),
    /parle (\w+ )?(bizarre|drole|confus)|peut (plus|pas) parler/,
    together(
      /confus|desorient|n.?importe quoi|sait plus ou|vomi|mal (a la|de) tete/,
      /chaud|degres|chaleur|soleil|brulant|fievre/,
    ),
    /ne transpire plus/,
  ],

  answers: [
    [
      /douleur|\bmal (a|au|aux)\b|bless|courbature|genou|tibia/,
      'Des courbatures des deux côtés sont normales et passent en quelques jours.\nUne douleur vive à un endroit ne l’est pas : arrêtez de courir, reposez-vous quelques jours et consultez un médecin si cela ne va pas mieux.\nUne douleur dans la poitrine est une urgence : appelez les urgences.',
    ],
    [
      /souffle|respir|point de cote|rythme|allure|\blent|\bvite/,
      'Courez assez lentement pour pouvoir bavarder tout du long. Si le souffle vous manque ou si vous avez un point de côté, marchez jusqu’à ce qu’il passe. Si cela ne passe pas au repos, appelez les urgences.',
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
      'Mettez vos chaussures et sortez dix minutes. Si l’envie ne vient toujours pas, rentrez en marchant. Cela compte aussi.',
    ],
    [/^merci/, 'Avec plaisir. Bonne course !'],
    [/^(bonjour|bonsoir|salut|coucou)\W*$/, 'Bonjour ! Qu’aimeriez-vous savoir ?'],
  ],
};
