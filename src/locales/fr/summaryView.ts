export const summaryView = {
  summary: 'Résumé',
  youreSafe: 'Vous êtes en sécurité',
  weveDeterminedThatRunning: 'Nous avons déterminé que la course est sans danger pour vous.',
  age: 'Âge',
  height: 'Taille',
  weight: 'Poids',
  yourBmiIs: 'Votre IMC est',
  veryLow: 'Très faible',
  low: 'Faible',
  normal: 'Normal',
  increased: 'Élevé',
  high: 'Très élevé',
  basedOnYourAnswers: "D'après vos réponses, vous pouvez <color>perdre {{weight}}</color> en {{count}} mois",
  basedOnYourAnswers_plural:
    "D'après vos réponses, vous pouvez <color>perdre {{weight}}</color> en {{count}} mois",
  weEvaluatedYourAnswers:
    'Nous avons évalué vos réponses et préparé nos conclusions basées sur <color>10 243</color> personnes qui vous ressemblent.',
  afterFirstWeek: 'après la première semaine',
  lowTargetBmiWarning:
    'Votre poids cible mettrait votre IMC (indice de masse corporelle) en dessous de 18,5, ce qui est considéré comme malsain. Veuillez consulter votre médecin avant de commencer un régime.',
  noGymNeeded: 'Pas de salle de sport\nnécessaire',
  noSpecialEquipment: 'Aucun équipement\nspécial nécessaire',
  bodyChangeEstimations: 'Estimation des changements corporels',
  upperBody: 'Haut du corps',
  waist: 'Taille',
  thighs: 'Cuisses',
  legs: 'Jambes',
  getPersonalized: 'Recevoir votre programme de running personnalisé',
  tailoredRunningPlan:
    'Un plan de running sur mesure, créé par des nutritionnistes professionnels et des coachs de haut niveau, que vous suivrez sans peine.',
  warmupAndCooldown: "Des vidéos d'échauffement et de retour au calme pour améliorer vos performances.",
  aCompleteGuideOnRunning:
    'Un guide complet de la course : apprenez à bien vous tenir et à bien respirer, découvrez comment entretenir votre motivation, et bien plus encore.',
  balancedMealPlanThatsDesigned:
    'Un plan de repas équilibré, pensé pour accompagner vos courses, développer vos muscles et vous faire perdre de la graisse.',
  featuresToBoostYourMotivation: 'De quoi booster votre motivation et garder le cap sur vos progrès.',
  disclaimer: 'Avertissement',
  summaryDisclaimer:
    "Les résultats peuvent varier d'une personne à l'autre. Consultez un médecin avant de prendre toute décision qui pourrait avoir un impact sur votre santé",
  startNow: 'Commencer maintenant',
};
