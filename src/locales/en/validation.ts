export const validation = {
  required: 'Required field',
  wrongFormat: 'Wrong format',
  notFullCode: 'Some symbols are missing',
  thisFieldIsMandatory: 'This field is mandatory.',
  tooMuch: 'That was too much. Please check.',
  tooFast: 'Nobody runs that fast. Please check.',
};
