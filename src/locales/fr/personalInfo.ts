export const personalInfo = {
  personalInfo: 'Informations personnelles',
  email: 'E-mail',
  ifYouWantToChange:
    "Si vous souhaitez modifier votre adresse e-mail, veuillez contacter notre service d'assistance pour obtenir de l'aide.",
  name: 'Nom',
  gender: 'Sexe',
  male: 'Homme',
  female: 'Femme',
  age: 'Âge',
  height: 'Taille',
  weight: 'Poids',
  target_weight: 'Poids cible',
  deleteAccount: 'Supprimer le compte',
  requestPermanentClosure:
    'Demander la fermeture définitive de votre compte. Avec ce choix, vous ne pourrez plus vous connecter, et vos données personnelles seront supprimées conformément à la législation applicable.',
  logOut: 'Déconnexion',
  doYouReallyWantToLogOut: 'Voulez-vous vraiment vous déconnecter ?',
  waitingDataWillBeLost:
    'Certaines de vos données ne sont pas encore enregistrées en ligne et seront perdues.',
  firstName: 'Prénom',
  lastName: 'Nom',
  save: 'Enregistrer',
  pleaseEnterFirstName: 'Veuillez saisir votre prénom',
};
