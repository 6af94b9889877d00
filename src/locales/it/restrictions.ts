export const restrictions = {
  lowPowerMode: 'È attiva la modalità risparmio energetico',
  turnOffLowPower: "Disattiva la modalità risparmio energetico per iniziare l'allenamento.",
  batteryOptimisation: "È attiva l'ottimizzazione della batteria",
  turnOffBatteryOptimisation:
    "Disattiva l'ottimizzazione della batteria nelle <a>impostazioni del tuo dispositivo</a> per iniziare il tuo allenamento.",
};
