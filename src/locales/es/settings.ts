export const settings = {
  // Settings home.
  settings: 'Ajustes',
  account: 'Cuenta',
  help: 'Ayuda',
  appDetails: 'Detalles de la aplicación',
  appVersion: 'Versión de la aplicación {{version}}',
  permissions: 'Permisos',
  devices: 'Dispositivos',
  notifications: 'Notificaciones',
  language: 'Idioma',
  units: 'Unidades',
  workoutDays: 'Días de entrenamiento',
  foodPreferences: 'Preferencias alimentarias',
  giveUsFeedback: 'Danos tu opinión',
  helpCenter: 'Centro de ayuda',
  reportBug: 'REPORTAR UN ERROR',
  takeScreenshot:
    '¿Has encontrado un error o se te ocurre una mejora? Haz una captura de pantalla y envíanosla.',

  // Units, permissions and notifications.
  metric: 'Métrico',
  imperial: 'Imperial',
  changingYourUnit: 'El cambio de unidad de medida afecta a las unidades mostradas en la aplicación.',
  location: 'Ubicación',
  always: 'Siempre',
  whileUsing: 'Mientras se usa',
  off: 'Apagada',
  weNeedToKnowYour:
    'Necesitamos conocer tu ubicación para medir tu velocidad, la distancia recorrida y otros datos importantes. Sin este acceso, la aplicación no funcionará correctamente.',
  motionNFitness: 'Movimiento y fitness',
  allowUsToUseSteps:
    'Movimiento y fitness nos permite usar tus pasos y los movimientos del teléfono, además de tu ubicación, para ahorrar batería y registrar mejor tus carreras.',
  notificationsInclude:
    'Las notificaciones incluyen información sobre tu plan alimenticio, tus entrenamientos y otros contenidos de tu programa para correr.',

  // Warning before the training days change.
  changeWorkoutDays: '¿Cambiar los días de entrenamiento?',
  changeWorkoutDaysExplanation:
    'Si lo haces, perderás tu progreso en este nivel. Para guardar tu progreso, reprograma los entrenamientos en la pestaña Plan.',
  leaveAsIs: 'No cambiar nada',
  changeAnyway: 'Continuar con el cambio',
};
