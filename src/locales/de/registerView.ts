export const registerView = {
  verification: 'Verifizierung',
  welcome: 'Willkommen!',
  welcomeBack: 'Willkommen zurück!',
  toMakeSure:
    'Bitte gib den Bestätigungscode ein, den wir an deine E-Mail-Adresse geschickt haben – so wissen wir, dass du es wirklich bist.',
  enterCodeSentTo: 'Den Code findest du in der E-Mail an <b>{{email}}</b>.',
  code: 'Code',
  verify: 'Verifizieren',
  didNotGetCode: 'Du hast den Code nicht erhalten?',
  resend: 'Erneut senden',
  codeWasResent: 'Der Code wurde erneut gesendet',
  finishingUp: 'Fast fertig',
  loginTermsAndConditionsDisclaimer:
    'Wenn du nun weitergehst, stimmst du den <a_terms>Allgemeinen Geschäftsbedingungen</a_terms> und der <a_privacy>Datenschutzerklärung</a_privacy> von Tarvo zu.',
};
