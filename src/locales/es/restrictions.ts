export const restrictions = {
  lowPowerMode: 'El modo de ahorro de batería está activado',
  turnOffLowPower: 'Desactiva el modo de ahorro de batería para comenzar tu entrenamiento.',
  batteryOptimisation: 'La optimización de la batería está activada',
  turnOffBatteryOptimisation:
    'Desactiva la optimización de la batería en <a>los ajustes de tu dispositivo</a> para empezar a entrenar.',
};
