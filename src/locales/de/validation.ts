export const validation = {
  required: 'Pflichtfeld',
  wrongFormat: 'Falsches Format',
  notFullCode: 'Es fehlen noch Ziffern',
  thisFieldIsMandatory: 'Dieses Feld ist erforderlich.',
  tooMuch: 'Das war zu viel. Bitte prüfe deine Eingabe.',
  tooFast: 'So schnell läuft niemand. Bitte prüfe deine Eingabe.',
};
