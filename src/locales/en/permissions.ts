export const permissions = {
  needToTrackLocation: 'We’ll need to track your location.',
  weNeedToKnowYourLocation:
    'We need to know your location to measure your speed, distance traveled, and other relevant metrics. The app will not function properly without access to your location.',
  weNeedToKnowYourLocationAndroid:
    "We need to know your phone's location so that we can measure your speed, distance travelled, and any other relevant metrics while your phone is locked or the app is working in the background. The app will not function properly if this access is not enabled.",
  turnOnPreciseLocation:
    'Turn on “Precise Location” in the location settings of Tarvo: your phone only tells us which area you are in, and we can’t measure your distance with that.',
  allowLocation: 'Allow location tracking',
  locationMightNotWork: 'Location services might not work properly',
  yourCurrentLocation:
    'Your current location settings allow us to track you only when the app is opened. If you lock your phone, or switch apps, your GPS data might be lost.',
  openSettings: 'Open settings',
  inYourBrowser: 'Change permissions in the site settings, next to the web address.',
  needToTrackMotion: 'We’ll need to track your movements & activities.',
  thisWillAllowToUseSteps:
    'This will allow us to use your steps and phone movements, in addition to your location, to save your phone’s battery and improve tracking performance.',
  allowMotion: 'Allow motion tracking',
  getWorkoutReminders: 'Get workout reminders and plan updates',
  weDlikeToSendNotifications:
    'We’d like to send you notifications regarding your meal plan, workouts, and other content related to your running program.',
  enableNotifications: 'Enable notifications',
  dismiss: 'Dismiss',
  androidRationale:
    "We need access to your phone's location to track your run's progress, speed, and other metrics while the device is locked.",
  healthDeniedError:
    "To enable Apple Health go to your iPhone's settings, then go down to Health, select Data Access & Devices and then Tarvo.",
  applHealthPermissions: 'Apple Health permissions',
  permissionPath: 'To change your permissions go to Settings, Health, Data Access & Devices and Tarvo',
  tarvoWorkoutsInAppleHealth: 'See your Tarvo workouts in Apple Health',
  syncWithAppleHealth: 'Sync with Apple Health',
  justTapTurnOn: 'Just tap "Turn on all" and then "Allow" in the access settings.',
};
