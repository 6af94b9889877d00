export const summaryView = {
  summary: 'Resumen',
  youreSafe: 'Estás a salvo',
  weveDeterminedThatRunning: 'Hemos determinado que correr es seguro para ti.',
  age: 'Edad',
  height: 'Altura',
  weight: 'Peso',
  yourBmiIs: 'Tu IMC es',
  veryLow: 'Muy bajo',
  low: 'Bajo',
  normal: 'Normal',
  increased: 'Elevado',
  high: 'Alto',
  basedOnYourAnswers: 'Según tus respuestas, puedes <color>perder {{weight}}</color> en {{count}} mes',
  basedOnYourAnswers_plural:
    'Según tus respuestas, puedes <color>perder {{weight}}</color> en {{count}} meses',
  weEvaluatedYourAnswers:
    'Evaluamos tus respuestas y preparamos un resumen de <color>10 243</color> personas similares a ti',
  afterFirstWeek: 'después de la primera semana',
  lowTargetBmiWarning:
    'Tu peso deseado pondría tu IMC (índice de masa corporal) por debajo de 18,5, lo que se considera poco saludable. Por favor, consulta con tu médico antes de empezar una dieta.',
  noGymNeeded: 'No se necesita\ngimnasio',
  noSpecialEquipment: 'No se necesita ningún\nequipo especial',
  bodyChangeEstimations: 'Estimación del cambio corporal',
  upperBody: 'Torso',
  waist: 'Cintura',
  thighs: 'Muslos',
  legs: 'Piernas',
  getPersonalized: 'Obtén tu programa para correr personalizado',
  tailoredRunningPlan:
    'Un plan de running a tu medida, creado por nutricionistas y entrenadores de élite y muy fácil de seguir.',
  warmupAndCooldown: 'Vídeos de ejercicios de calentamiento y enfriamiento para mejorar tu rendimiento.',
  aCompleteGuideOnRunning:
    'Una guía completa para correr: descubre por qué importa la postura, aprende a respirar bien, encuentra tu motivación y mucho más.',
  balancedMealPlanThatsDesigned:
    'Un plan alimenticio equilibrado que complementa tus carreras y te ayuda a ganar músculo y a perder grasa.',
  featuresToBoostYourMotivation: 'Funciones que te motivan y te ayudan a mantener la constancia.',
  disclaimer: 'Descargo de responsabilidad',
  summaryDisclaimer:
    'Los resultados pueden variar de persona a persona. Consulta a un médico antes de tomar cualquier decisión que pueda afectar tu salud',
  startNow: 'Comienza ahora',
};
