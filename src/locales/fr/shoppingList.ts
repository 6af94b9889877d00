export const shoppingList = {
  shoppingList: 'Liste de courses',
  createList: 'Créer une liste de courses',
  tapButtonToCreate:
    'Appuyez sur le bouton ci-dessous pour créer une liste de courses et nous inclurons automatiquement les ingrédients pour une semaine.',
  productForThisWeek: 'Produits pour cette semaine',
  from: 'Du :',
  to: 'Au :',
  finishedShopping: "J'ai terminé mes courses",
  youSure: 'Vous êtes sûr(e) ?',
  thisActionWillClose: 'Cette action clôturera votre liste de courses de la semaine.',
  stillShopping: 'Continuer les courses',
  pieces: 'unité(s)',
  piece: 'pièce',
};
