export const permissions = {
  needToTrackLocation: 'Nous aurons besoin de suivre votre localisation.',
  weNeedToKnowYourLocation:
    "Nous avons besoin de connaître votre localisation pour mesurer votre vitesse, la distance parcourue et d'autres données utiles. Sans accès à votre localisation, l'application ne fonctionnera pas correctement.",
  weNeedToKnowYourLocationAndroid:
    "Nous avons besoin de connaître la localisation de votre téléphone pour mesurer votre vitesse, la distance parcourue et d'autres données utiles, même quand il est verrouillé ou que l'application tourne en arrière-plan. Sans cet accès, l'application ne fonctionnera pas correctement.",
  turnOnPreciseLocation:
    "Activez la position exacte dans les paramètres de localisation de Tarvo : pour l'instant, votre téléphone nous indique seulement dans quelle zone vous êtes, et cela ne suffit pas pour mesurer votre distance.",
  allowLocation: 'Autoriser le suivi de la localisation',
  locationMightNotWork: 'Les services de localisation peuvent ne pas fonctionner correctement',
  yourCurrentLocation:
    "Vos paramètres de localisation actuels ne nous permettent de vous suivre que lorsque l'application est ouverte. Si vous verrouillez votre téléphone ou changez d'application, vos données GPS risquent d'être perdues.",
  openSettings: 'Ouvrir les paramètres',
  inYourBrowser: "Modifiez les autorisations dans les paramètres du site, à côté de l'adresse web.",
  needToTrackMotion: 'Nous aurons besoin de suivre vos mouvements et vos activités.',
  thisWillAllowToUseSteps:
    'Nous pourrons ainsi utiliser vos pas et les mouvements de votre téléphone, en plus de votre localisation, pour économiser sa batterie et améliorer la précision du suivi.',
  allowMotion: 'Autoriser le suivi de mouvement',
  getWorkoutReminders: "Recevez des rappels d'entraînement et des mises à jour du plan",
  weDlikeToSendNotifications:
    "Nous aimerions vous envoyer des notifications sur votre plan de repas, vos entraînements et d'autres contenus liés à votre plan de running.",
  enableNotifications: 'Activer les notifications',
  dismiss: 'Pas maintenant',
  androidRationale:
    "Nous avons besoin d'accéder à la localisation de votre téléphone pour suivre la progression de votre course, votre vitesse et d'autres données pendant que l'appareil est verrouillé.",
  healthDeniedError:
    "Pour activer Apple Santé, ouvrez les réglages de votre iPhone, descendez jusqu'à Santé, puis sélectionnez Accès aux données et appareils et enfin Tarvo.",
  applHealthPermissions: 'Autorisations Apple Santé',
  permissionPath:
    'Pour modifier vos autorisations, allez dans Réglages, Santé, Accès aux données et appareils, puis Tarvo',
  tarvoWorkoutsInAppleHealth: 'Retrouver vos entraînements Tarvo dans Apple Santé',
  syncWithAppleHealth: 'Synchroniser avec Apple Santé',
  justTapTurnOn: "Appuyez sur « Tout activer », puis sur « Autoriser » dans les paramètres d'accès.",
};
