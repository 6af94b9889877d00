import type { en } from './en';

export const es: typeof en = {
  greeting:
    '¡Hola! Soy el chatbot de Tarvo.\nSé alguna cosa sobre ritmo, dolor, zapatillas, comida, bebida y descanso.',
  firstRunOffer: 'También puedo programar tu primera carrera. Escribe algo como "mañana a las 18:00".',
  hasScheduled: '¡Listo! Tu primera carrera está programada.',
  hasRunAlready: 'Ya has hecho tu primera carrera. Las siguientes están en tu plan.',
  isPast: 'Esa hora ya ha pasado. ¿Cuándo te gustaría correr?',
  noAnswer:
    'Soy un bot sencillo y no tengo respuesta para eso. Pregúntame por el ritmo, el dolor, las zapatillas, la comida, la bebida o el descanso. Si te encuentras muy mal, llama a emergencias.',
  tooLong: 'Es más de lo que puedo leer. ¿Me lo preguntas en unas pocas frases?',

  nextDays: ['hoy', 'manana'],
  weekdays: ['lunes', 'martes', 'miercoles', 'jueves', 'viernes', 'sabado', 'domingo'],
  at: 'a las?',
  not: '(?<!por que )no(?! hay problema)|imposible',

  answers: [
    [
      /^(?=.*(pecho|corazon|mandibula|brazo izq)).*(duele|dolor|presion en|ataque|acelerad)|infarto|ataque de asma|desmay|\bmare(o|e|ad)|\bahog|perd\w+ (el conoc|la cons?cien)|(no (puedo|consigo)|cuesta|dificultad para|duele al) (\w+ )?respirar|falta (de |el )?aire/,
      'Deja de hacer ejercicio, por favor. El dolor en el pecho, un desmayo o la falta de aire que no mejora al descansar son una emergencia: llama ahora a emergencias.',
    ],
    [
      /dolor|duele|lesion|agujetas|rodilla|espinilla/,
      'Un dolor sordo en los dos lados es normal y se va en pocos días.\nUn dolor agudo en un punto no lo es: deja de correr, descansa unos días y ve al médico si no mejora.\nEl dolor en el pecho es una emergencia: llama a emergencias.',
    ],
    [
      /respir|flato|ritmo|despacio|\blent|rapid/,
      'Corre tan despacio que puedas charlar todo el camino. Si te quedas sin aliento o te da flato, camina hasta que se pase. Si no mejora al descansar, llama a emergencias.',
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
      'Ponte las zapatillas y sal diez minutos. Si entonces sigues sin ganas, vuelve a casa caminando. Eso también cuenta.',
    ],
    [/^(muchas )?gracias/, 'De nada. ¡Disfruta de tu carrera!'],
    [/^\W*(hola|buenas|buenos dias)\W*$/, '¡Hola! ¿Qué te gustaría saber?'],
  ],
};
