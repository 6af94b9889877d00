export const update = {
  updateRequired: 'App update required',
  weReleasedANewVersion:
    'We’ve released a new version of the app. You’ll need to update the app to continue using Tarvo.',
  updateTarvo: 'Update Tarvo',
};
