export const restrictions = {
  lowPowerMode: 'Low battery mode is enabled',
  turnOffLowPower: 'Turn off low battery mode to start your workout.',
  batteryOptimisation: 'Battery optimisation is enabled',
  turnOffBatteryOptimisation:
    'Turn off battery optimisation in <a>your device settings</a> to start your workout.',
} as const;
