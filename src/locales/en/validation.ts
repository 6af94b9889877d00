export const validation = {
  required: 'Required field',
  wrongFormat: 'Wrong format',
  notFullCode: 'Some symbols are missing',
  thisFieldIsMandatory: 'This field is mandatory.',
};
