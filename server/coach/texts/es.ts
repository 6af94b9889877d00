import type { en } from './en';

export const es: typeof en = {
  greeting: '¡Hola! Soy el chatbot de Tarvo.',
  firstRunOffer:
    'También puedo programar tu primera carrera para mañana. Escribe, por ejemplo, “mañana a las 18:00”.',
  hasScheduled: '¡Listo! Tu primera carrera está programada.',
  knownWords: 'Solo conozco estas palabras:',
  emergency: 'Si alguien está en peligro o te encuentras muy mal, llama a emergencias.',

  tomorrow: 'manana',
  at: 'a las?',

  advice: {
    ritmo:
      'Corre tan despacio que puedas charlar todo el camino. Si te quedas sin aliento o te da flato, camina hasta que se pase.',
    zapatillas:
      'Elige el par que te resulte cómodo desde el primer paso, con el ancho de un pulgar delante de los dedos.',
    bebida:
      'Bebe cuando tengas sed. En carreras de menos de una hora normalmente no necesitas nada por el camino.',
    comida:
      'Dos o tres horas antes de correr va bien una comida normal. Si tienes hambre justo antes, basta con un plátano.',
    descanso:
      'Tu cuerpo se hace más fuerte mientras descansa. Deja un día libre entre carreras, y otro más si las piernas siguen pesadas.',
  },
};
