export const permissions = {
  needToTrackLocation: 'Necesitaremos rastrear tu ubicación.',
  weNeedToKnowYourLocation:
    'Necesitamos conocer tu ubicación para medir tu velocidad, la distancia recorrida y otros datos importantes. Sin acceso a tu ubicación, la aplicación no funcionará correctamente.',
  weNeedToKnowYourLocationAndroid:
    'Necesitamos conocer la ubicación de tu teléfono para medir tu velocidad, la distancia recorrida y otros datos importantes mientras el teléfono está bloqueado o la aplicación funciona en segundo plano. Sin este acceso, la aplicación no funcionará correctamente.',
  turnOnPreciseLocation:
    'Activa la ubicación exacta en los ajustes de ubicación de Tarvo: por ahora tu teléfono solo nos dice en qué zona estás, y con eso no podemos medir tu distancia.',
  allowLocation: 'Permitir el seguimiento de la ubicación',
  locationMightNotWork: 'Es posible que los servicios de localización no funcionen correctamente',
  yourCurrentLocation:
    'Con tus ajustes de ubicación actuales, solo podemos registrar tu recorrido mientras la aplicación está abierta. Si bloqueas el teléfono o cambias de aplicación, podrías perder los datos del GPS.',
  openSettings: 'Abrir ajustes',
  inYourBrowser: 'Cambia los permisos en los ajustes del sitio, junto a la dirección web.',
  needToTrackMotion: 'Necesitaremos realizar un seguimiento de tus movimientos y actividades.',
  thisWillAllowToUseSteps:
    'Así podremos usar tus pasos y los movimientos del teléfono, además de tu ubicación, para ahorrar batería y registrar mejor tus carreras.',
  allowMotion: 'Permitir seguimiento de movimiento',
  getWorkoutReminders: 'Recibe recordatorios de entrenamiento y actualizaciones del plan',
  weDlikeToSendNotifications:
    'Nos gustaría enviarte notificaciones sobre tu plan alimenticio, tus entrenamientos y otros contenidos de tu programa para correr.',
  enableNotifications: 'Activar las notificaciones',
  dismiss: 'Descartar',
  androidRationale:
    'Necesitamos acceder a la ubicación de tu teléfono para registrar el progreso, la velocidad y otros datos de tu carrera mientras el dispositivo está bloqueado.',
  healthDeniedError:
    'Para activar Salud de Apple, abre los ajustes de tu iPhone, entra en Salud, selecciona Acceso a datos y dispositivos y, después, Tarvo.',
  applHealthPermissions: 'Permisos de Salud de Apple',
  permissionPath: 'Para cambiar tus permisos, ve a Ajustes, Salud, Acceso a datos y dispositivos y Tarvo',
  tarvoWorkoutsInAppleHealth: 'Mira tus entrenamientos de Tarvo en Salud de Apple',
  syncWithAppleHealth: 'Sincronizar con Salud de Apple',
  justTapTurnOn: 'Solo tienes que tocar “Activar todo” y después “Permitir” en los ajustes de acceso.',
};
