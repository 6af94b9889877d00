export const permissions = {
  needToTrackLocation: 'Wir müssen deinen Standort erfassen.',
  weNeedToKnowYourLocation:
    'Wir brauchen deinen Standort, um dein Tempo, die zurückgelegte Distanz und andere wichtige Werte zu messen. Ohne Zugriff auf deinen Standort funktioniert die App nicht richtig.',
  weNeedToKnowYourLocationAndroid:
    'Wir brauchen den Standort deines Telefons, um dein Tempo, die zurückgelegte Distanz und andere wichtige Werte auch dann zu messen, wenn dein Telefon gesperrt ist oder die App im Hintergrund läuft. Ohne diesen Zugriff funktioniert die App nicht richtig.',
  turnOnPreciseLocation:
    'Schalte in den Standorteinstellungen von Tarvo den genauen Standort ein: Bisher verrät uns dein Telefon nur, in welcher Gegend du bist, und damit können wir deine Distanz nicht messen.',
  allowLocation: 'Standortverfolgung erlauben',
  locationMightNotWork: 'Standortdienste könnten fehlerhaft sein',
  yourCurrentLocation:
    'Mit deinen aktuellen Standorteinstellungen können wir deinen Lauf nur aufzeichnen, solange die App geöffnet ist. Wenn du dein Telefon sperrst oder die App wechselst, können GPS-Daten verloren gehen.',
  openSettings: 'Einstellungen öffnen',
  inYourBrowser: 'Ändere die Berechtigungen in den Website-Einstellungen neben der Webadresse.',
  needToTrackMotion: 'Wir müssen deine Bewegungen & dein Training tracken.',
  thisWillAllowToUseSteps:
    'So können wir neben deinem Standort auch deine Schritte und die Bewegungen deines Telefons nutzen, um den Akku zu schonen und deine Läufe genauer aufzuzeichnen.',
  allowMotion: 'Bewegungsverfolgung erlauben',
  getWorkoutReminders: 'Erhalte Erinnerungen für dein Training und Updates zum Plan',
  weDlikeToSendNotifications:
    'Wir würden dir gern Benachrichtigungen über deinen Essensplan, die Workouts und andere Inhalte zu deinem Laufplan senden.',
  enableNotifications: 'Benachrichtigungen zulassen',
  dismiss: 'Nicht jetzt',
  androidRationale:
    'Wir brauchen Zugriff auf den Standort deines Telefons, um Verlauf, Tempo und andere Werte deines Laufs aufzuzeichnen, während das Gerät gesperrt ist.',
  healthDeniedError:
    'Öffne die Einstellungen deines iPhones, um Apple Health zu aktivieren. Scrolle zu „Health“, wähle „Datenzugriff & Geräte“ und schalte Tarvo ein.',
  applHealthPermissions: 'Apple-Health-Berechtigungen',
  permissionPath:
    'Um deine Berechtigungen zu ändern, gehe auf Einstellungen, Health, Datenzugriff & Geräte und Tarvo',
  tarvoWorkoutsInAppleHealth: 'Sieh deine Trainingseinheiten mit Tarvo bei Apple Health ein',
  syncWithAppleHealth: 'Synchronisiere die App mit Apple Health',
  justTapTurnOn: 'Tippe einfach auf „Alle einschalten“ und auf „Zulassen“ in den Einstellungen.',
};
