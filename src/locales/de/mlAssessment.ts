export const mlAssessment = {
  exercise: 'Übung',
  runningInPlace: 'Auf der Stelle laufen',
  time: 'Zeit',
  fitnessAsessment: 'Fitnessbewertung',
  toCreatePersonalized:
    'Um deinen persönlichen Plan zu erstellen und um deine Reise zur Gewichtsabnahme zu starten, müssen wir dein Fitnessniveau ermitteln.',
  startAsessment: 'Bewertung starten',
  howItWorks: 'Wie es funktioniert',
  letsStart: 'Fangen wir an',
  setUp: 'Einrichten',
  nowPutYourPhone: 'Lege dein Telefon auf den Boden und lehne es gegen die Wand',
  pushTheBottom: 'Schiebe das untere Ende deines Telefons von dir weg',
  pushTheTop: 'Schiebe das obere Ende deines Telefons von dir weg',
  thatsItLeave: "Das war's, lass dein Telefon in dieser Position",
  moveBackUntil: 'Geh etwas zurück, bis dein\nKörper in den Umriss passt',
  foundYou: 'Wir haben dich gefunden!',
  cantSeeYou:
    'Die Kamera konnte dich nicht laufen sehen. Mach das Licht an und gehe zurück, bis dein ganzer Körper im Bild ist.',
  cameraFailed:
    'Die Kamera lässt sich gerade nicht nutzen. Vielleicht wird sie von einer anderen App verwendet.',
  runWithoutCamera: 'Ohne Kamera laufen',
  youCanAlsoRun: 'Es geht auch ohne Kamera',
  yourFirstRunShows:
    'Ein ganz normaler erster Lauf zeigt dein Fitnessniveau genauso gut. Du kannst ihn hier starten.',
  getReady: 'Mach dich bereit',
  steps: 'Schritte',
  generatingYouPlan: 'Erstellung deines Plans',
  analyzingMotion: 'Deine Bewegung wird analysiert',
  calculatingRunningLevel: 'Berechnen deines Laufniveaus',
  finalizingRunningPlan: 'Fertigstellung deines Laufplans',
};
