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
};
