export const devices = {
  connected: 'Connected',
  acceptPermissionsForApple: 'Accept permissions for Apple Watch',
  welcomeToTarvo: 'Welcome to Tarvo for Apple Watch',
  thisWillOnlyTake:
    'This will only take a minute and then you’ll be ready to go. Tap any item to get started.',
  getStarted: 'Get started',
  setupLater: 'Set up later',
  setUp: 'Set up',
  locationServices: 'Location Services',
  thisWillEnsureAccurate:
    'This will ensure accurate recording with your Apple Watch.  <color>Mandatory.</color>.',
  chooseHeartRate:
    'Choose if you want to enable the Watch’s heart rate monitor while using Tarvo. <color>Mandatory.</color>',
  setupCompleted: 'Setup completed',
  tarvoAWReady: 'Tarvo for Apple Watch is ready to use.',
  connectApple: 'Connect Apple Watch',
  setupAWToYourPreferences: 'Set up Apple Watch to your preferences in just a few simple steps.',
} as const;
