import type { en } from './en';

export const es: typeof en = {
  greeting:
    '¡Hola! Soy el chatbot de Tarvo.\nSé alguna cosa sobre ritmo, dolor, zapatillas, comida, bebida y descanso.',
  firstRunOffer: 'También puedo programar tu primera carrera. Escribe algo como "mañana a las 18:00".',
  hasScheduled: '¡Listo! Tu primera carrera está programada.',
  hasRunAlready: 'Ya has hecho tu primera carrera. Las siguientes están en tu plan.',
  isPast: 'Esa hora ya ha pasado. ¿Cuándo te gustaría correr?',
  noAnswer:
    'Si alguien está en peligro o te encuentras muy mal, llama a emergencias.\nSoy un bot sencillo y solo sé alguna cosa sobre ritmo, dolor, zapatillas, comida, bebida y descanso.',
  ifUnwell: 'Si te encuentras muy mal, llama a emergencias.',
  tooLong: 'Es más de lo que puedo leer. ¿Me lo preguntas en unas pocas frases?',

  nextDays: ['hoy', 'manana'],
  weekdays: ['lunes', 'martes', 'miercoles', 'jueves', 'viernes', 'sabado', 'domingo'],
  next: '(?:proximo|que viene)',
  at: 'a las?',
  not: '(?<!por que )no(?! hay problema)|imposible',

  danger:
    /\b(pecho|corazon|infarto|brazo|garganta|aire\b|respirar|no respir|desmay|desplom|mare[ao]|golpe de calor|alergic|suicid|hacerme dano|matar|morir|vivir|seguir viv|(mi|la) vida\b|puente|pastillas|insulina)/,
  answers: [
    [
      /fiebre(?! del heno)|febril|(?<!vacuna \w+ la )\bgrip|covid|resfri|enferm(?!er)|embaraz(ada|o\b)|diabet|anorexi|bulimi/,
      'Con fiebre, gripe o un resfriado, descansa hasta que lleves unos días sintiéndote bien.\nSi estás embarazada o tienes una enfermedad crónica, pregunta a tu médico cuánto te conviene correr.',
    ],
    [
      /dolor|duele|lesion|agujetas|rodilla|espinilla/,
      'Un dolor sordo en los dos lados es normal y se va en pocos días.\nUn dolor en un solo punto no lo es: deja de correr, descansa unos días y ve al médico si no mejora.',
    ],
    [
      /respir|flato|ritmo|despacio|\blent|rapid/,
      'Corre tan despacio que puedas charlar todo el camino. Si te quedas sin aliento o te da flato, camina hasta que se pase.',
    ],
    [
      /zapat|calzado/,
      'Elige el par que te resulte cómodo desde el primer paso, con el ancho de un pulgar delante de los dedos.',
    ],
    [
      /\bbeb|\bagua\b|\bsed\b/,
      'Bebe cuando tengas sed. En carreras de menos de una hora normalmente no necesitas nada por el camino.',
    ],
    [
      /\bcom(er|ida)\b|desayun|hambre/,
      'Dos o tres horas antes de correr va bien una comida normal. Si tienes hambre justo antes, basta con un plátano.',
    ],
    [
      /calent|estir|enfri/,
      'Empieza con cinco minutos caminando. Estira después de correr, con suavidad y sin rebotes.',
    ],
    [
      /cansad|descans|dormir|sueno|todos los dias/,
      'Tu cuerpo se hace más fuerte mientras descansa. Deja un día libre entre carreras, y otro más si las piernas siguen pesadas.',
    ],
    [
      /pereza|motiva|ganas/,
      'Si te encuentras bien, ponte las zapatillas y sal diez minutos. Si entonces sigues sin ganas, vuelve a casa caminando. Eso también cuenta.',
    ],
  ],
  courtesies: [
    [/^(muchas )?gracias/, 'De nada. ¡Disfruta de tu carrera!'],
    [/^\W*(hola|buenas|buenos dias)\W*$/, '¡Hola! ¿Qué te gustaría saber?'],
  ],
};
