export const validation = {
  required: 'Campo obbligatorio',
  wrongFormat: 'Formato errato',
  notFullCode: 'Mancano alcune cifre',
  thisFieldIsMandatory: 'Questo campo è obbligatorio.',
  tooMuch: 'È un valore troppo alto. Ricontrollalo.',
  tooFast: 'Nessuno corre così veloce. Ricontrolla i dati.',
};
