export const restrictions = {
  lowPowerMode: 'El modo de batería baja está activado',
  turnOffLowPower: 'Desactiva el modo de batería baja para comenzar tu entrenamiento.',
  batteryOptimisation: 'La optimización de la batería está activada',
  turnOffBatteryOptimisation:
    'Desactiva la optimización de la batería en <a>los ajustes de tu dispositivo</a> para empezar a entrenar.',
};
