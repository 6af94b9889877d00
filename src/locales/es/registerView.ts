export const registerView = {
  verification: 'Verificación',
  welcome: '¡Bienvenido/a!',
  welcomeBack: '¡Nos alegra que hayas vuelto!',
  toMakeSure:
    'Para asegurarnos de que eres tú, ingresa un código de verificación que te enviamos a tu correo electrónico.',
  enterCodeSentTo: 'Ingresa el código que enviamos a <b>{{email}}</b>.',
  code: 'Código',
  verify: 'Verificar',
  didNotGetCode: '¿No has recibido el código?',
  resend: 'Reenviar',
  codeWasResent: 'El código ha sido reenviado',
  finishingUp: 'Terminando',
  loginTermsAndConditionsDisclaimer:
    'Al continuar, estás aceptando los <a_terms>Términos y Condiciones</a_terms> y la <a_privacy>Política de Privacidad</a_privacy> de Tarvo.',
};
