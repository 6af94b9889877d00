export const update = {
  updateRequired: "Mise à jour de l'application nécessaire",
  weReleasedANewVersion:
    "Nous avons publié une nouvelle version de l'application. Vous devez mettre à jour l'application pour continuer à utiliser Tarvo.",
  updateTarvo: 'Mettre à jour Tarvo',
};
