export const shoppingList = {
  shoppingList: 'Lista de la compra',
  createList: 'Crear lista de la compra',
  tapButtonToCreate:
    'Pulsa el botón de abajo para crear una lista de la compra e incluiremos los ingredientes para una semana automáticamente.',
  productForThisWeek: 'Productos para esta semana',
  from: 'Desde:',
  to: 'Hasta:',
  finishedShopping: 'He terminado de comprar',
  youSure: '¿Estás seguro/a?',
  thisActionWillClose: 'Esta acción cerrará tu lista de la compra de la semana.',
  stillShopping: 'Seguir comprando',
  pieces: 'pzas.',
  piece: 'unidad',
};
