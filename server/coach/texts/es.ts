import { together } from '../together';
import type { en } from './en';

export const es: typeof en = {
  greeting:
    '¡Hola! Soy el chatbot de Tarvo.\nSé alguna cosa sobre ritmo, dolor, zapatillas, comida, bebida y descanso.',
  firstRunOffer: 'También puedo programar tu primera carrera. Escribe algo como "mañana a las 18:00".',
  hasScheduled: '¡Listo! Tu primera carrera está programada.',
  hasRunAlready: 'Ya has hecho tu primera carrera. Las siguientes están en tu plan.',
  isPast: 'Esa hora ya ha pasado. ¿Cuándo te gustaría correr?',
  noAnswer:
    'Soy un bot sencillo y no tengo respuesta para eso. Si alguien está en peligro o te encuentras muy mal, llama a emergencias. Si no, pregúntame por el ritmo, el dolor, las zapatillas, la comida, la bebida o el descanso.',
  tooLong: 'Es más de lo que puedo leer. ¿Me lo preguntas en unas pocas frases?',

  nextDays: ['hoy', 'manana'],
  weekdays: ['lunes', 'martes', 'miercoles', 'jueves', 'viernes', 'sabado', 'domingo'],
  next: '(?:proximo|que viene)',
  at: 'a las?',
  not: '(?<!por que )no(?! hay problema)|imposible',

  emergency: 'Eso puede ser una emergencia: llama ahora a emergencias. Deja de hacer ejercicio, por favor.',
  harmless: [
    /(banda|cinta|correa|sensor)\b(?![^.?!]{0,60}(duele|dolor|presion|opresion|pinch|arde))[^.?!]{0,40} pecho/g,
    /pecho va (el|la) (banda|cinta|correa|sensor)/g,
    /pechos? de (pollo|pavo|pato)/g,
    /\b(doy|da|dar|dando|daba)(le)? (el )?pecho/g,
    /(ejercicios|press) (de|para|para el) pecho/g,
    /cm de pecho/g,
    /gracias de corazon|de todo corazon|presion arterial/g,
    /(previen|preven|evita|riesgo de)\w* (\w+ )?(infarto|ictus|golpe de calor)/g,
    /\b(muer|mor)\w* (de|por) (hambre|sed|sueno|risa|ganas|calor|frio|cansancio|aburrimiento|curiosidad|verguenza)/g,
    /(app|aplicacion|movil|pantalla|reloj|gps)\b[^.?!]{0,30} no (responde|reacciona|se mueve)/g,
    /sin morir|casi me (muero|mato)|me muero por/g,
    /muer\w+ (el (movil|reloj)|la bateria)/g,
  ],
  dying: [
    /suicid/,
    /\b(muero|muere|muriendo|morir(me|se)?)\b/,
    /(quiero|quiere|pienso en|pensando en|ganas de) matar[ms]e|me (quiero|voy a) matar|se quiere matar/,
    /quitar\w* la vida|(acabar|terminar) con (todo|ella|(mi|su) vida)|odio (mi vida|vivir)|no quiero (estar|seguir) aqui/,
    /(estuviera|estaria mejor|(quiero|quisiera|prefiero) estar) muert/,
    /no (quiero|quiere) (seguir )?(vivir|viviendo)\b(?! (en|cerca|lejos))/,
    /(cansad|hart)[oa] de (vivir|la vida)|vida (ya )?no (tiene|vale|merece)|no (vale|merece) la pena vivir|para que (sigo viv|vivir)/,
    /\b(no|sin|ningun\w*) (\w+ ){0,3}(razon|motivo|sentido|ganas)\w* (para|de|en) (seguir )?viv/,
    /que (todo|esto) se acabe|tirarme .{0,10}(puente|balcon|ventana|tren)\b/,
    /mejor sin mi\b|(ojala no|no quiero|no volver a) desperta\w*( mas| manana| nunca|$)/,
    /(?<!no )quiero hacerme dano|dano a mi mism|me corto (los|las) (brazos|munecas|piernas|venas)|autolesi|cortar\w* las venas/,
    /sobredosis|(demasiadas|punado de) (pastillas|pildoras)/,
  ],
  emergencySigns: [
    /\bpecho/,
    /infar?to|ataque (al corazon|cardiaco)/,
    together(
      /cora[sz]on|torax|mandibula|brazo izq/,
      /duele|dolor|presion|acelerad|pinch|dormid|\brar[oa]|irregular|a mil\b/,
    ),
    /ataque de asma/,
    /(no (puedo|puede|consigo|logro)|sin poder|cuesta|dificultad para|duele al) (\w+ )?respirar|no respira\b|respir\w* con dificultad/,
    /\bahog|(falta|entra|coger|llega) (de |el )?aire/,
    together(/sin (aire|aliento)|jade/, /sentad|tumbad|acostad|en reposo|en la cama/),
    together(/\blabios/, /\bazul/),
    /desma(y|i|ll)/,
    /\bmare(o|e|ad)|(todo|cabeza) (me )?da vueltas|nublad|(todo|vista) negr/,
    /desplomad|desplomo|colapsad|colapso/,
    /perd\w+ (el conoc|la cons?cien)|incon[sc]+ien/,
    /no (se )?despierta/,
    /no (contesta|responde|reacciona|se mueve|puede hablar|sabe donde esta)\b/,
    /\bictus\b|derrame|golpe de calor|insolacion/,
    together(/\b(cara|boca|sonri\w*)\b/, /dormid|adormec|entumec|paraliz|torcid|caid|\brar[oa]/),
    together(/\b(brazo|lado)\b/, /dormid|adormec|entumec|paraliz|no (puede|puedo) (mover|levantar)/),
    together(/de repente|de golpe/, /no (puedo|puede) (hablar|mover|andar|caminar)|cieg/),
    /habl\w+ (\w+ )?(raro|enredad|arrastr)|no (puede|puedo) hablar bien/,
    together(
      /confus|confundid|desorient|aturdid|sin sentido|no sabe donde esta|vomit|(dolor de|duele la|estalla la) cabeza/,
      /\bcalor|\bgrados|\bsol\b|ardiendo|fiebre|\bsud/,
    ),
    /(ya no|deje de|dejado de) sud/,
  ],

  answers: [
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
