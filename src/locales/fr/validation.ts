export const validation = {
  required: 'Champ obligatoire',
  wrongFormat: 'Format incorrect',
  notFullCode: 'Il manque des chiffres',
  thisFieldIsMandatory: 'Ce champ est obligatoire.',
  tooMuch: "C'est trop. Vérifiez votre saisie.",
  tooFast: 'Personne ne court aussi vite. Vérifiez votre saisie.',
};
