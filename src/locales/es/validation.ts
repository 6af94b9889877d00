export const validation = {
  required: 'Campo obligatorio',
  wrongFormat: 'Formato incorrecto',
  notFullCode: 'Faltan algunas cifras',
  thisFieldIsMandatory: 'Este campo es obligatorio.',
  tooMuch: 'Es demasiado. Compruébalo, por favor.',
  tooFast: 'Nadie corre tan rápido. Compruébalo, por favor.',
};
