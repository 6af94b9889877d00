export const deleteAccount = {
  deleteAccount: 'Eliminar cuenta',
  weWillMissYou: 'Te extrañaremos',
  tellUsYourExperience:
    '¿Te importaría contarnos un poco más sobre tu experiencia con nosotros? ¿Qué te hizo querer eliminar la cuenta?',
  qualityNoSatisfy: 'La calidad del producto no me satisface',
  appIsNotExpected: 'La app no es lo que esperaba',
  technicalIssues: 'Problemas técnicos',
  other: 'Otra',
  continue: 'Continuar',
  deleteYourAccount: 'Eliminar tu cuenta',
  informationWillBeDeleted:
    'Todos los datos de tu cuenta se eliminarán de forma permanente. No habrá forma de restaurar tu cuenta.',
  byDeleting: 'Al eliminar tu cuenta:',
  willLoseAccess: 'Perderás el acceso completo a tus planes de running y de comidas.',
  areYouSureToDelete: '¿Estás seguro/a de que deseas eliminar tu cuenta?',
  keepAccount: 'Mantener la cuenta',
  accountDeleted: 'Cuenta eliminada',
  thankYouForUsing:
    'Nos entristece verte partir. Gracias por utilizar nuestro producto y esperamos que vuelvas en el futuro.',
  done: 'Hecho',
};
