export const registerView = {
  verification: 'Verification',
  welcome: 'Welcome!',
  welcomeBack: 'Welcome back!',
  toMakeSure: 'To make sure it’s you — please enter a verification code that we’ve sent to your email.',
  enterCodeSentTo: 'Please enter the code that we’ve sent to <b>{{email}}</b>.',
  code: 'Code',
  verify: 'Verify',
  didNotGetCode: 'Didn’t receive the code?',
  resend: 'Resend',
  codeWasResent: 'Code has been resent',
  finishingUp: 'Finishing Up',
  loginTermsAndConditionsDisclaimer:
    'By continuing, you agree to Tarvo’s <a_terms>Terms and Conditions</a_terms> and <a_privacy>Privacy Policy</a_privacy>.',
};
