export const restrictions = {
  lowPowerMode: "Le mode économie d'énergie est activé",
  turnOffLowPower: "Désactivez le mode économie d'énergie pour commencer votre séance d'entraînement.",
  batteryOptimisation: "L'optimisation de la batterie est activée",
  turnOffBatteryOptimisation:
    "Désactivez l'optimisation de la batterie dans les <a>paramètres de votre appareil</a> pour commencer votre entraînement.",
};
