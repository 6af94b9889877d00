export const contactSupport = {
  contactUs: 'Kontaktiere uns',
  yourEmail: 'E-Mail-Adresse',
  chooseSubject: 'Bitte wähle den Grund für die Kontaktaufnahme:',
  selectSubject: 'Thema auswählen',
  notWorking: 'Etwas funktioniert nicht',
  appFeatures: 'App-Funktionen',
  generalFeedback: 'Allgemeines Feedback',
  checkYourPhone:
    'Prüfe zuerst, ob dein Telefon auf dem neuesten Stand ist. Starte es dann neu, oder lösche die App und installiere sie noch einmal, wenn das nicht hilft.',
  chooseFeature: 'Funktion auswählen:',
  myRunningPlan: 'Mein Laufplan',
  myWorkoutPlan: 'Mein Trainingsplan',
  myMealPlan: 'Mein Essensplan',
  provideDetails: 'Bitte beschreibe dein Anliegen',
  submit: 'Absenden',
  requestSent: 'Anfrage abgeschickt',
  youSubmitted:
    'Du hast deine Anfrage erfolgreich abgeschickt. Wir werden uns innerhalb von 1–7 Werktagen bei dir zurückmelden.',
  done: 'Fertig',
  askQuestion: 'Eine Frage stellen',
  reportProblem: 'Ein Problem melden',
};
