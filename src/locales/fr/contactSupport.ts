export const contactSupport = {
  contactUs: 'Nous contacter',
  yourEmail: 'Adresse e-mail',
  chooseSubject: 'Choisissez votre sujet :',
  selectSubject: 'Sélectionnez un sujet',
  notWorking: 'Quelque chose ne fonctionne pas',
  appFeatures: "Fonctionnalités de l'application",
  generalFeedback: 'Commentaires généraux',
  checkYourPhone:
    "Vérifiez si votre téléphone est à jour. Redémarrez le téléphone ou supprimez et réinstallez l'application si nécessaire.",
  chooseFeature: 'Choisissez la fonctionnalité :',
  myRunningPlan: 'Mon plan de running',
  myWorkoutPlan: "Mon plan d'entraînement",
  myMealPlan: 'Mon plan de repas',
  provideDetails: 'Veuillez fournir des détails',
  submit: 'Envoyer',
  requestSent: 'Demande envoyée',
  youSubmitted:
    'Votre demande a été envoyée avec succès. Nous vous répondrons dans un délai de 1 à 7 jours ouvrables.',
  done: 'Terminé',
  askQuestion: 'Poser une question',
  reportProblem: 'Signaler un problème',
};
