export const personalInfo = {
  personalInfo: 'Información personal',
  email: 'Correo',
  ifYouWantToChange:
    'Si deseas cambiar tu dirección de correo electrónico, ponte en contacto con nuestro servicio de asistencia para obtener ayuda.',
  name: 'Nombre',
  gender: 'Género',
  male: 'Masculino',
  female: 'Femenino',
  age: 'Edad',
  height: 'Altura',
  weight: 'Peso',
  target_weight: 'Peso deseado',
  deleteAccount: 'Eliminar cuenta',
  requestPermanentClosure:
    'Solicitar el cierre permanente de tu cuenta. Con esta opción, ya no podrás iniciar sesión y tus datos personales se eliminarán de acuerdo con la legislación aplicable.',
  logOut: 'Cerrar sesión',
  doYouReallyWantToLogOut: '¿Realmente quieres cerrar la sesión?',
  waitingDataWillBeLost: 'Algunos de tus datos todavía no se han guardado en línea y se perderán.',
  firstName: 'Nombre',
  lastName: 'Apellido',
  save: 'Guardar',
  pleaseEnterFirstName: 'Por favor, introduce tu nombre',
};
