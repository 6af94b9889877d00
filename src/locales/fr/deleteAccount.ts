export const deleteAccount = {
  deleteAccount: 'Supprimer le compte',
  weWillMissYou: 'Vous allez nous manquer',
  tellUsYourExperience:
    "Pourriez-vous nous en dire un peu plus sur votre expérience avec nous ? Qu'est-ce qui vous a poussé à supprimer le compte ?",
  qualityNoSatisfy: 'La qualité du produit ne me satisfait pas',
  appIsNotExpected: "L'application ne correspond pas à ce que j'attendais",
  technicalIssues: 'Problèmes techniques',
  other: 'Autre',
  continue: 'Continuer',
  deleteYourAccount: 'Supprimer votre compte',
  informationWillBeDeleted:
    "Toutes les données de votre compte seront définitivement supprimées. Il n'y aura aucun moyen de restaurer votre compte.",
  byDeleting: 'En supprimant votre compte :',
  willLoseAccess: "Vous perdrez l'accès complet à vos plans de course et de repas.",
  areYouSureToDelete: 'Voulez-vous vraiment supprimer votre compte ?',
  keepAccount: 'Conserver mon compte',
  accountDeleted: 'Compte supprimé',
  thankYouForUsing:
    "Nous sommes tristes de vous voir partir. Merci d'avoir utilisé notre produit, et nous espérons que vous reviendrez à l'avenir !",
  done: 'Terminé',
};
