export const landing = {
  theEasiestToFollowRunningPlan:
    'Der einfachste Laufplan zum Abnehmen. Werde zur besten Version deiner selbst.',
  whatsYourEmail: 'Wie lautet deine E-Mail?',
  havingTrouble: 'Du hast Probleme bei der Anmeldung?',
  support: 'Kontaktiere unseren Kundenservice',
  trouble: 'Probleme bei der Anmeldung',
  areAnswersYours: 'Wir kennen diese Adresse noch nicht. Sind die Antworten auf diesem Telefon von dir?',
  useThisAddress: 'Ja, diese Adresse verwenden',
  imSomebodyElse: 'Nein, ich bin jemand anderes',
};
