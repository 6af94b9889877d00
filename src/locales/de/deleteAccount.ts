export const deleteAccount = {
  deleteAccount: 'Account löschen',
  weWillMissYou: 'Wir werden dich vermissen',
  tellUsYourExperience:
    'Würdest du uns bitte etwas mehr über deine Erfahrungen mit uns erzählen? Warum hast du dich dazu entschieden, deinen Account zu löschen?',
  qualityNoSatisfy: 'Die Produktqualität überzeugt mich nicht',
  appIsNotExpected: 'Die App entspricht nicht meinen Erwartungen',
  technicalIssues: 'Technische Probleme',
  other: 'Anderer Grund',
  continue: 'Weiter',
  deleteYourAccount: 'Meinen Account löschen',
  informationWillBeDeleted:
    'Deine gesamten Kontodaten werden gelöscht. Dann gibt es keine Möglichkeit mehr, deinen Account wiederherzustellen.',
  byDeleting: 'Wenn du deinen Account löschst:',
  willLoseAccess: 'Wirst du den vollständigen Zugriff auf deinen Lauf- und Essensplan verlieren.',
  areYouSureToDelete: 'Bist du dir sicher, dass du deinen Account löschen möchtest?',
  keepAccount: 'Account behalten',
  accountDeleted: 'Account wurde gelöscht',
  thankYouForUsing:
    'Schade, dass du gehst. Danke, dass du Tarvo genutzt hast – wir würden uns freuen, dich bald wieder bei uns zu haben!',
  done: 'Fertig',
};
