export const update = {
  updateRequired: 'Es necesario actualizar la aplicación',
  weReleasedANewVersion:
    'Hemos lanzado una nueva versión de la aplicación. Tendrás que actualizar la aplicación para seguir utilizando Tarvo.',
  updateTarvo: 'Actualizar Tarvo',
};
