export const settings = {
  // Settings home.
  settings: 'Settings',
  account: 'Account',
  help: 'Help',
  appDetails: 'App details',
  appVersion: 'App version {{version}}',
  permissions: 'Permissions',
  devices: 'Devices',
  notifications: 'Notifications',
  language: 'Language',
  units: 'Units',
  workoutDays: 'Workout days',
  foodPreferences: 'Food preferences',
  giveUsFeedback: 'Give us feedback',
  helpCenter: 'Help center',
  reportBug: 'REPORT A BUG',
  takeScreenshot:
    'Have you noticed a bug, or do you have an idea for an improvement? Take a screenshot and send it to us.',

  // Units, permissions and notifications.
  metric: 'Metric',
  imperial: 'Imperial',
  changingYourUnit: 'Changing your unit of measure affects the units displayed in the app.',
  location: 'Location',
  always: 'Always',
  whileUsing: 'While using',
  off: 'Off',
  weNeedToKnowYour:
    'We need to know your location to measure your speed, distance travelled and any other relevant metrics. The app will not function properly without this access.',
  motionNFitness: 'Motion & fitness',
  allowUsToUseSteps:
    'Motion & fitness allow us to use your steps and phone movements in addition to your location to save phone’s battery and improve tracking performance.',
  notificationsInclude:
    'Notifications include information regarding your meal plan, workouts, and other content related to your running program.',

  // Warning before the training days change.
  changeWorkoutDays: 'Change workout days?',
  changeWorkoutDaysExplanation:
    "If you do it, you'll lose your progress on this level. To save your progress, reschedule workouts in Plan tab.",
  leaveAsIs: 'Leave as it is',
  changeAnyway: 'Change anyway',
} as const;
