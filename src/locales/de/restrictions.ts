export const restrictions = {
  lowPowerMode: 'Stromsparmodus ist aktiviert',
  turnOffLowPower: 'Deaktiviere den Stromsparmodus, um dein Training zu beginnen.',
  batteryOptimisation: 'Akku-Optimierung ist aktiviert',
  turnOffBatteryOptimisation:
    'Deaktiviere die Akku-Optimierung in <a>den Geräteeinstellungen</a>, um dein Training zu beginnen.',
};
