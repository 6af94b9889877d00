export const shoppingList = {
  shoppingList: 'Einkaufsliste',
  createList: 'Einkaufsliste erstellen',
  tapButtonToCreate:
    'Erstelle dir eine Einkaufsliste, indem du auf den unteren Button tippst. Alle benötigten Zutaten der Woche werden automatisch aufgelistet.',
  productForThisWeek: 'Produkte der Woche',
  from: 'Vom:',
  to: 'Bis:',
  finishedShopping: 'Einkauf erledigt',
  youSure: 'Bist du sicher?',
  thisActionWillClose: 'Mit dieser Aktion wird deine Einkaufsliste für die Woche geschlossen.',
  stillShopping: 'Immer noch am Einkaufen',
  pieces: 'Stück',
  piece: 'Stück',
};
