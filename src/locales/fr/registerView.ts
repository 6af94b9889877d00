export const registerView = {
  verification: 'Vérification',
  welcome: 'Bienvenue !',
  welcomeBack: 'Content de vous revoir !',
  toMakeSure:
    "Pour être sûr qu'il s'agit bien de vous, saisissez le code de vérification que nous vous avons envoyé par e-mail.",
  enterCodeSentTo: 'Saisissez le code envoyé à <b>{{email}}</b>.',
  code: 'Code',
  verify: 'Vérifier',
  didNotGetCode: "Vous n'avez pas reçu le code ?",
  resend: 'Renvoyer',
  codeWasResent: 'Le code a été renvoyé',
  finishingUp: 'Finalisation',
  loginTermsAndConditionsDisclaimer:
    'En continuant, vous acceptez les <a_terms>conditions générales et</a_terms> la <a_privacy>politique de confidentialité</a_privacy> de Tarvo.',
};
