export const validation = {
  required: 'Champ obligatoire',
  wrongFormat: 'Format incorrect',
  notFullCode: 'Certains symboles sont manquants',
  thisFieldIsMandatory: 'Ce champ est obligatoire.',
  tooMuch: "C'est trop. Vérifiez votre saisie.",
  tooFast: 'Personne ne court aussi vite. Vérifiez votre saisie.',
};
