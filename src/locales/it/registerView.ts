export const registerView = {
  verification: 'Verifica',
  welcome: 'Benvenuto!',
  welcomeBack: 'Bentornato!',
  toMakeSure:
    'Per assicurarci della tua identità, inserisci il codice di verifica che abbiamo inviato alla tua e-mail.',
  enterCodeSentTo: 'Inserisci il codice che abbiamo inviato a <b>{{email}}</b>.',
  code: 'Codice',
  verify: 'Verifica',
  didNotGetCode: 'Non hai ricevuto il codice?',
  resend: 'Invia di nuovo',
  codeWasResent: 'Il codice è stato inviato di nuovo',
  finishingUp: 'Completamento',
  loginTermsAndConditionsDisclaimer:
    "Continuando, acconsenti ai <a_terms>Termini e condizioni di Tarvo</a_terms> e all'<a_privacy>Informativa sulla privacy</a_privacy>.",
};
