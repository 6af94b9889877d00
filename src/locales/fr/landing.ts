export const landing = {
  theEasiestToFollowRunningPlan:
    'Le plan de running le plus facile à suivre pour perdre du poids. Devenez une nouvelle version de vous-même.',
  whatsYourEmail: 'Quel est votre e-mail ?',
  havingTrouble: 'Vous rencontrez des difficultés pour vous connecter ?',
  support: 'Contacter le support',
  trouble: 'Difficulté à se connecter',
};
