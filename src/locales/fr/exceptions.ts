export const exceptions = {
  unexpected: "Une erreur inattendue s'est produite",
  networkError: 'Pas de connexion Internet',
  somethingWentWrong: "Une erreur s'est produite",
  somethingWrong: 'Un problème est survenu lors de la soumission de votre problème',
  unexpected_info: "Oups, une erreur s'est produite lors de la récupération de vos informations",
  unexpected_personal: "Oups, une erreur s'est produite lors de la mise à jour de vos données",
  unexpected_settings: "Oups, une erreur s'est produite lors de la mise à jour de vos paramètres",
  unexpected_language: "Oups, une erreur s'est produite lors de la mise à jour de la langue",
  unexpected_units: "Oups, une erreur s'est produite lors de la mise à jour des unités",
  unexpected_get_quiz: "Oups, une erreur s'est produite lors de la création de votre quiz",
  unexpected_post_quiz: "Oups, une erreur s'est produite lors de l'envoi de vos réponses",
  unexpected_summary: "Oups, une erreur s'est produite lors de la récupération de votre résumé",
  unexpected_rp: "Oups, une erreur s'est produite lors de la récupération de votre plan de running",
  unexpected_status: "Oups, une erreur s'est produite lors de l'enregistrement du statut de l'entraînement",
  unexpected_change_level: "Oups, une erreur s'est produite lors du changement de niveau",
  unexpected_save_run: "Oups, une erreur s'est produite lors de l'enregistrement de votre course",
  runNotOnlineYet:
    "Votre course n'a pas encore pu être enregistrée en ligne. Elle est conservée sur ce téléphone.",
  signInToSaveRun: 'Votre session est terminée. Reconnectez-vous pour enregistrer votre course.',
  notStored: 'Votre téléphone ne peut rien enregistrer pour le moment',
  freeSomeSpace:
    'Libérez un peu d’espace. Sinon, une course pourrait être perdue à la fermeture de l’application.',
  unexpected_history:
    "Oups, une erreur s'est produite lors de la récupération de votre historique d'entraînement",
  unexpected_history_single: "Oups, une erreur s'est produite lors de la récupération de votre entraînement",
  unexpected_level_statistics:
    "Oups, une erreur s'est produite lors de la récupération des statistiques de votre niveau",
  unexpected_trophies: "Oups, une erreur s'est produite lors de la récupération de vos trophées",
  unexpected_get_weight:
    "Oups, une erreur s'est produite lors de la récupération de votre historique de poids",
  unexpected_update_weight: "Oups, une erreur s'est produite lors de la mise à jour de votre poids",
  unexpected_knowledge: "Une erreur inattendue s'est produite lors de la récupération des articles",
  unexpected_meals: "Oups, une erreur s'est produite lors de la récupération de votre plan de repas",
  meals_empty_plan:
    "En raison de limitations techniques, votre plan n'a pas été généré correctement. Veuillez réessayer en modifiant vos préférences alimentaires.",
  unexpected_meals_status: "Oups, une erreur s'est produite lors de la mise à jour du statut de votre repas",
  unexpected_meals_change: "Oups, une erreur s'est produite lors du changement de votre repas",
  unexpected_calendar:
    "Oups, quelque chose s'est mal passé lors de l'ajout de l'événement à votre calendrier.",
  AUTH_INIT_FAILED: "Échec de l'authentification",
  AUTH_INIT_CLIENT_NOT_FOUND: "L'utilisateur n'existe pas",
  AUTH_EMAIL_IS_USED: "L'e-mail est déjà utilisé",
  AUTH_FAILED_INVALID_OTP: 'Code incorrect',
  AUTH_OTP_FAILED_INVALID_OTP: 'Code incorrect',
  TOKEN_CHECK_FAILED_INVALID_TOKEN: "Oups, une erreur s'est produite",
  TOKEN_CHECK_FAILED_MISSING_TOKEN: "Oups, une erreur s'est produite",
};
