export const shoppingList = {
  shoppingList: 'Shopping list',
  createList: 'Create shopping list',
  tapButtonToCreate:
    'Tap the button below to create a shopping list and we will include the ingredients for one week automatically.',
  productForThisWeek: 'Products for this week',
  from: 'From:',
  to: 'To:',
  finishedShopping: 'I’ve finished shopping',
  youSure: 'Are you sure?',
  thisActionWillClose: "This action will close your week's shopping list.",
  stillShopping: 'Still shopping',
  pieces: 'pcs.',
  piece: 'piece',
} as const;
