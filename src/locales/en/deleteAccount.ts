export const deleteAccount = {
  deleteAccount: 'Delete account',
  weWillMissYou: 'We will miss you',
  tellUsYourExperience:
    'Would you mind telling us a bit more about your experience with us? What made you delete the account?',
  qualityNoSatisfy: 'Product quality doesn’t satisfy me',
  appIsNotExpected: 'App is not what I expected',
  technicalIssues: 'Technical issues',
  other: 'Other',
  continue: 'Continue',
  deleteYourAccount: 'Delete your account',
  informationWillBeDeleted:
    'All your account data will be permanently deleted. There will be no way to restore your account.',
  byDeleting: 'By deleting your account:',
  willLoseAccess: 'You’ll lose full access to your running and meal plans.',
  areYouSureToDelete: 'Are you sure you want to delete your account?',
  keepAccount: 'Keep account',
  accountDeleted: 'Account deleted',
  thankYouForUsing:
    "We're sad to see you go. Thank you for using our product, and we hope you come back in the future!",
  done: 'Done',
} as const;
