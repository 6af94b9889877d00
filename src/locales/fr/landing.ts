export const landing = {
  theEasiestToFollowRunningPlan:
    'Le plan de running le plus facile à suivre pour perdre du poids. Devenez une nouvelle version de vous-même.',
  whatsYourEmail: 'Quel est votre e-mail ?',
  havingTrouble: 'Vous rencontrez des difficultés pour vous connecter ?',
  support: 'Contacter le support',
  trouble: 'Difficulté à se connecter',
  areAnswersYours:
    'Nous ne connaissons pas encore cette adresse. Les réponses sur ce téléphone sont-elles les vôtres ?',
  useThisAddress: 'Oui, utiliser cette adresse',
  imSomebodyElse: "Non, je suis quelqu'un d'autre",
};
