import type { TarvoLanguages } from '@/constants/languages';
import { textsIn } from '../frame/textsIn';

/**
 * The text of a cue: "90 seconds" for the file "duration_90" in the folder "durations". Undefined if there is no such
 * cue.
 */
export function findCueText(language: TarvoLanguages, folder: string, file: string): string | undefined {
  const [, kind = '', key = ''] = /^([^_]+)_(.+)$/.exec(file) ?? [];
  const write = writers[`${folder}/${kind}`];
  return write ? write(key, language) : sentences[file]?.[language];
}

type Writer = (key: string, language: TarvoLanguages) => string | undefined;

const writers: Readonly<Partial<Record<string, Writer>>> = {
  // No screen shows the exercise "side_crunch_leg_raise", so it has no title. Its key is spoken instead. The cue
  // "running" announces the first run.
  'names/name': (key, language) =>
    textsIn(language)(`exerciseTitles:${key === 'running' ? 'frRunning' : key}`).replaceAll('_', ' '),
  'durations/duration': countable((seconds) =>
    seconds % 60 === 0 ? [seconds / 60, 'minute'] : [seconds, 'second'],
  ),
  'distances/distance': countable((metres) =>
    metres < 1000 ? [metres, 'meter'] : [metres / 1000, 'kilometer'],
  ),
  'reps/reps': (key, language) => `${key} ${times[language][key === '1' ? 0 : 1]}`,
  'guides/fr_10min/guide': (key, language) => (language === 'en' ? talks[key] : undefined),
};

/** Writes numbers with their unit: "5 Minuten", "4,8 chilometri". */
function countable(measure: (value: number) => [count: number, unit: string]): Writer {
  return (key, language) => {
    const [count, unit] = measure(Number(key));
    if (!(count > 0)) return undefined;
    return new Intl.NumberFormat(language, { style: 'unit', unit, unitDisplay: 'long' }).format(count);
  };
}

const times: Record<TarvoLanguages, readonly [one: string, many: string]> = {
  en: ['time', 'times'],
  de: ['Mal', 'Mal'],
  fr: ['fois', 'fois'],
  es: ['vez', 'veces'],
  it: ['volta', 'volte'],
};

const sentences: Readonly<Partial<Record<string, Readonly<Record<TarvoLanguages, string>>>>> = {
  other_start_running: {
    en: 'Start running.',
    de: 'Lauf los.',
    fr: 'Commencez à courir.',
    es: 'Empieza a correr.',
    it: 'Inizia a correre.',
  },
  other_keep_moving: {
    en: 'Keep moving for as long as you like.',
    de: 'Mach weiter, solange du magst.',
    fr: 'Continuez aussi longtemps que vous voulez.',
    es: 'Sigue todo el tiempo que quieras.',
    it: 'Continua quanto vuoi.',
  },
  other_stop_and_relax: {
    en: 'Stop and relax.',
    de: 'Bleib stehen und entspann dich.',
    fr: 'Arrêtez-vous et détendez-vous.',
    es: 'Para y relájate.',
    it: 'Fermati e rilassati.',
  },
  other_stop_and_relax_for: {
    en: 'Stop and relax for',
    de: 'lang stehen bleiben und entspannen.',
    fr: 'Arrêtez-vous et détendez-vous pendant',
    es: 'Para y relájate durante',
    it: 'Fermati e rilassati per',
  },
  other_workout_completed: {
    en: 'Workout completed.',
    de: 'Training geschafft.',
    fr: 'Entraînement terminé.',
    es: 'Entrenamiento completado.',
    it: 'Allenamento completato.',
  },
  other_warmup_completed: {
    en: 'Warm-up completed.',
    de: 'Aufwärmen geschafft.',
    fr: 'Échauffement terminé.',
    es: 'Calentamiento completado.',
    it: 'Riscaldamento completato.',
  },
  other_cooldown_completed: {
    en: 'Cool-down completed.',
    de: 'Abkühlen geschafft.',
    fr: 'Retour au calme terminé.',
    es: 'Enfriamiento completado.',
    it: 'Defaticamento completato.',
  },
  other_training_session_completed: {
    en: 'Training session completed. Well done!',
    de: 'Trainingseinheit geschafft. Gut gemacht!',
    fr: 'Séance terminée. Bravo !',
    es: 'Sesión completada. ¡Bien hecho!',
    it: 'Sessione completata. Ben fatto!',
  },
  other_youAreRunningTooFast: {
    en: 'You are running too fast. Slow down a little.',
    de: 'Du läufst zu schnell. Werde etwas langsamer.',
    fr: 'Vous courez trop vite. Ralentissez un peu.',
    es: 'Corres demasiado rápido. Baja un poco el ritmo.',
    it: 'Stai correndo troppo veloce. Rallenta un po’.',
  },
  other_good_if_it_feels: {
    en: 'Good. If it feels easy and you can still talk, your pace is right.',
    de: 'Gut. Wenn es sich leicht anfühlt und du noch sprechen kannst, stimmt dein Tempo.',
    fr: 'Bien. Si c’est facile et que vous pouvez encore parler, votre rythme est le bon.',
    es: 'Bien. Si te resulta fácil y aún puedes hablar, tu ritmo es el correcto.',
    it: 'Bene. Se è facile e riesci ancora a parlare, il ritmo è giusto.',
  },
  other_youre_half_way: {
    en: 'You’re half way.',
    de: 'Die Hälfte ist geschafft.',
    fr: 'Vous en êtes à la moitié.',
    es: 'Vas por la mitad.',
    it: 'Sei a metà.',
  },
  other_youre_doing_good: {
    en: 'You’re doing well. Only a quarter left.',
    de: 'Du machst das gut. Nur noch ein Viertel.',
    fr: 'Vous vous en sortez bien. Plus qu’un quart.',
    es: 'Vas muy bien. Solo queda una cuarta parte.',
    it: 'Stai andando bene. Manca solo un quarto.',
  },
  other_youre_almost_there: {
    en: 'You’re almost there.',
    de: 'Du hast es fast geschafft.',
    fr: 'Vous y êtes presque.',
    es: 'Ya casi has llegado.',
    it: 'Ci sei quasi.',
  },
  mlassessment_place_your_phone_wall: {
    en: 'Put your phone on the floor, and lean it against a wall.',
    de: 'Stell dein Handy auf den Boden und lehne es an eine Wand.',
    fr: 'Posez votre téléphone au sol et appuyez-le contre un mur.',
    es: 'Pon el teléfono en el suelo y apóyalo contra una pared.',
    it: 'Metti il telefono sul pavimento e appoggialo a un muro.',
  },
  mlassessment_leave_your_phone: {
    en: 'That’s it. Leave your phone like this.',
    de: 'Genau so. Lass dein Handy so stehen.',
    fr: 'C’est ça. Laissez votre téléphone ainsi.',
    es: 'Eso es. Deja el teléfono así.',
    it: 'Così va bene. Lascia il telefono così.',
  },
  mlassessment_move_back_until_body: {
    en: 'Move back until your whole body is in the frame.',
    de: 'Geh zurück, bis dein ganzer Körper im Bild ist.',
    fr: 'Reculez jusqu’à ce que tout votre corps soit dans le cadre.',
    es: 'Retrocede hasta que todo tu cuerpo entre en la imagen.',
    it: 'Indietreggia finché tutto il corpo è nell’inquadratura.',
  },
  mlassessment_all_good_you_did_it_right: {
    en: 'All good. You did it right.',
    de: 'Alles gut. Das hast du richtig gemacht.',
    fr: 'Tout est bon. C’est parfait.',
    es: 'Todo bien. Lo has hecho correctamente.',
    it: 'Perfetto, va bene così.',
  },
  mlassessment_get_ready_countdown: {
    en: 'Get ready. Start to run after the countdown.',
    de: 'Mach dich bereit. Lauf nach dem Countdown los.',
    fr: 'Préparez-vous. Commencez à courir à la fin du compte à rebours.',
    es: 'Prepárate. Corre después de la cuenta atrás.',
    it: 'Preparati. Parti dopo il conto alla rovescia.',
  },
  mlassessment_run_in_place_conmortable: {
    en: 'Run in place at a comfortable pace.',
    de: 'Laufe in einem angenehmen Tempo auf der Stelle.',
    fr: 'Courez sur place à un rythme confortable.',
    es: 'Corre en el lugar a un ritmo cómodo.',
    it: 'Corri sul posto a un ritmo comodo.',
  },
  mlassessment_thats_it_you_can_stop: {
    en: 'That’s it. You can stop.',
    de: 'Das war’s. Du kannst aufhören.',
    fr: 'C’est fini. Vous pouvez vous arrêter.',
    es: 'Ya está. Puedes parar.',
    it: 'Finito. Puoi fermarti.',
  },
};

/**
 * What the coach says during a first run and a first walk. Those of ten, twenty and thirty minutes have the same texts.
 */
const talks: Readonly<Partial<Record<string, string>>> = {
  fr_10min_1:
    'Welcome to your first run. Begin slowly, more slowly than you think you should. You should be able to talk all the way.',
  fr_10min_2: 'Let your shoulders hang and your hands be loose. Look ahead, not at your feet.',
  fr_10min_3: 'Breathe the way you like. If you run out of breath, you are too fast.',
  fr_10min_4: 'Take short, light steps. Your feet should hardly be heard.',
  fr_10min_5: 'If it gets hard, walk for a moment. That is part of running.',
  fr_10min_6: 'How do you feel? Shake out your arms and relax your face.',
  fr_10min_7: 'You’re half way. Everything from here on leads home.',
  fr_10min_8: 'Keep this pace. You will be glad of it at the end.',
  fr_10min_9: 'Stand tall, as if somebody pulled you up by your hair.',
  fr_10min_10: 'Most people never get this far. You are a runner already.',
  fr_10min_11: 'One more minute. You can do that.',
  fr_10min_12: 'Twenty seconds. Enjoy them.',
  fr_10min_13:
    'You did it. Your first run is done! Walk on slowly until your breath is calm, and be proud of yourself.',
  fr_walk_1:
    'Welcome to your first walk. Walk briskly, as if you were a little late. You should be able to talk.',
  fr_walk_3: 'Bend your arms and let them swing. They set the pace for your legs.',
  fr_walk_4: 'A third is behind you. Breathe deeply, and look around.',
  fr_walk_5: 'You’re half way.',
  fr_walk_6: 'Let us go a little faster now.',
  fr_walk_7:
    'Roll from your heels to your toes. Walk as fast as you can without running, and then find your own pace again.',
  fr_walk_8: 'Ten minutes left.',
  fr_walk_9: 'Five minutes left.',
  fr_walk_10: 'One more time, a little faster.',
  fr_walk_11: 'Walk as fast as you can without running, and then find your own pace again.',
  fr_walk_12: 'Two minutes left. Slow down bit by bit.',
  fr_walk_13: 'You did it. Your first walk is done! This was the hardest one, because it was the first.',
};
