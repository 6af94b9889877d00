export const shoppingList = {
  shoppingList: 'Lista della spesa',
  createList: 'Crea la lista della spesa',
  tapButtonToCreate:
    'Clicca qui sotto per creare la lista della spesa e ci penseremo noi a includere tutti gli ingredienti della settimana.',
  productForThisWeek: 'Prodotti della settimana',
  from: 'Da:',
  to: 'A:',
  finishedShopping: 'Ho finito la spesa',
  youSure: 'Hai finito?',
  thisActionWillClose: 'Stai per chiudere la tua lista della spesa settimanale.',
  stillShopping: 'Non ho ancora finito',
  pieces: 'pz.',
  piece: 'pezzo',
};
