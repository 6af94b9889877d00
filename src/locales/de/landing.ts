export const landing = {
  theEasiestToFollowRunningPlan:
    'Der einfachste Laufplan zum Abnehmen. Werde zur besten Version deiner selbst.',
  whatsYourEmail: 'Wie lautet deine E-Mail?',
  havingTrouble: 'Du hast Probleme bei der Anmeldung?',
  support: 'Kontaktiere unseren Kundenservice',
  trouble: 'Probleme bei der Anmeldung',
};
