export const devices = {
  connected: 'Conectado',
  acceptPermissionsForApple: 'Aceptar permisos para el Apple Watch',
  welcomeToTarvo: 'Bienvenido a Tarvo para Apple Watch',
  thisWillOnlyTake:
    'Esto solo te llevará un minuto y luego estarás listo para comenzar. Toca cualquier elemento para comenzar.',
  getStarted: 'Comenzar',
  setupLater: 'Configurar más tarde',
  setUp: 'Configurar',
  locationServices: 'Servicios de ubicación',
  thisWillEnsureAccurate:
    'Esto garantizará un registro preciso con tu Apple Watch. <color>Requerido.</color>',
  chooseHeartRate:
    'Elige si deseas activar el monitor de frecuencia cardíaca del reloj mientras usas Tarvo. <color>Obligatorio.</color>',
  setupCompleted: 'Configuración completada',
  tarvoAWReady: 'Tarvo para Apple Watch está listo para ser utilizado.',
  connectApple: 'Conectar Apple Watch',
  setupAWToYourPreferences: 'Configura el Apple Watch según tus preferencias en solo unos sencillos pasos.',
};
