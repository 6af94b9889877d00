import type { TarvoLanguages } from '@/constants/languages';
import { textsIn } from '../frame/textsIn';

/**
 * The text of a cue: "90 seconds" for the file "duration_90" in the folder "durations". Undefined if there is no such
 * cue.
 */
export function findCueText(language: TarvoLanguages, folder: string, file: string): string | undefined {
  const [, kind = '', key = ''] = /^([^_]+)_(.+)$/.exec(file) ?? [];
  const write = writers[`${folder}/${kind}`];
  if (write) return write(key, language);
  return Object.entries(sentences[language]).find(([name]) => name === file)?.[1];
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

const english = {
  other_start_running: 'Start running.',
  other_keep_moving: 'Keep moving for as long as you like.',
  other_stop_and_relax: 'Stop and relax.',
  other_stop_and_relax_for: 'Stop and relax for',
  other_workout_completed: 'Workout completed.',
  other_warmup_completed: 'Warm-up completed.',
  other_cooldown_completed: 'Cool-down completed.',
  other_training_session_completed: 'Training session completed. Well done!',
  other_youAreRunningTooFast: 'You are running too fast. Slow down a little.',
  other_good_if_it_feels: 'Good. If it feels easy and you can still talk, your pace is right.',
  other_youre_half_way: 'You’re half way.',
  other_youre_doing_good: 'You’re doing well. Only a quarter left.',
  other_youre_almost_there: 'You’re almost there.',
  mlassessment_place_your_phone_wall: 'Put your phone on the floor, and lean it against a wall.',
  mlassessment_leave_your_phone: 'That’s it. Leave your phone like this.',
  mlassessment_move_back_until_body: 'Move back until your whole body is in the frame.',
  mlassessment_all_good_you_did_it_right: 'All good. You did it right.',
  mlassessment_get_ready_countdown: 'Get ready. Start to run after the countdown.',
  mlassessment_run_in_place_conmortable: 'Run in place at a comfortable pace.',
  mlassessment_thats_it_you_can_stop: 'That’s it. You can stop.',
};

const sentences: Record<TarvoLanguages, typeof english> = {
  en: english,
  de: {
    other_start_running: 'Lauf los.',
    other_keep_moving: 'Mach weiter, solange du magst.',
    other_stop_and_relax: 'Bleib stehen und entspann dich.',
    other_stop_and_relax_for: 'lang stehen bleiben und entspannen.',
    other_workout_completed: 'Training geschafft.',
    other_warmup_completed: 'Aufwärmen geschafft.',
    other_cooldown_completed: 'Abkühlen geschafft.',
    other_training_session_completed: 'Trainingseinheit geschafft. Gut gemacht!',
    other_youAreRunningTooFast: 'Du läufst zu schnell. Werde etwas langsamer.',
    other_good_if_it_feels:
      'Gut. Wenn es sich leicht anfühlt und du noch sprechen kannst, stimmt dein Tempo.',
    other_youre_half_way: 'Die Hälfte ist geschafft.',
    other_youre_doing_good: 'Du machst das gut. Nur noch ein Viertel.',
    other_youre_almost_there: 'Du hast es fast geschafft.',
    mlassessment_place_your_phone_wall: 'Stell dein Handy auf den Boden und lehne es an eine Wand.',
    mlassessment_leave_your_phone: 'Genau so. Lass dein Handy so stehen.',
    mlassessment_move_back_until_body: 'Geh zurück, bis dein ganzer Körper im Bild ist.',
    mlassessment_all_good_you_did_it_right: 'Alles gut. Das hast du richtig gemacht.',
    mlassessment_get_ready_countdown: 'Mach dich bereit. Lauf nach dem Countdown los.',
    mlassessment_run_in_place_conmortable: 'Laufe in einem angenehmen Tempo auf der Stelle.',
    mlassessment_thats_it_you_can_stop: 'Das war’s. Du kannst aufhören.',
  },
  fr: {
    other_start_running: 'Commencez à courir.',
    other_keep_moving: 'Continuez aussi longtemps que vous voulez.',
    other_stop_and_relax: 'Arrêtez-vous et détendez-vous.',
    other_stop_and_relax_for: 'Arrêtez-vous et détendez-vous pendant',
    other_workout_completed: 'Entraînement terminé.',
    other_warmup_completed: 'Échauffement terminé.',
    other_cooldown_completed: 'Retour au calme terminé.',
    other_training_session_completed: 'Séance terminée. Bravo !',
    other_youAreRunningTooFast: 'Vous courez trop vite. Ralentissez un peu.',
    other_good_if_it_feels:
      'Bien. Si c’est facile et que vous pouvez encore parler, votre rythme est le bon.',
    other_youre_half_way: 'Vous en êtes à la moitié.',
    other_youre_doing_good: 'Vous vous en sortez bien. Plus qu’un quart.',
    other_youre_almost_there: 'Vous y êtes presque.',
    mlassessment_place_your_phone_wall: 'Posez votre téléphone au sol et appuyez-le contre un mur.',
    mlassessment_leave_your_phone: 'C’est ça. Laissez votre téléphone ainsi.',
    mlassessment_move_back_until_body: 'Reculez jusqu’à ce que tout votre corps soit dans le cadre.',
    mlassessment_all_good_you_did_it_right: 'Tout est bon. C’est parfait.',
    mlassessment_get_ready_countdown: 'Préparez-vous. Commencez à courir à la fin du compte à rebours.',
    mlassessment_run_in_place_conmortable: 'Courez sur place à un rythme confortable.',
    mlassessment_thats_it_you_can_stop: 'C’est fini. Vous pouvez vous arrêter.',
  },
  es: {
    other_start_running: 'Empieza a correr.',
    other_keep_moving: 'Sigue todo el tiempo que quieras.',
    other_stop_and_relax: 'Para y relájate.',
    other_stop_and_relax_for: 'Para y relájate durante',
    other_workout_completed: 'Entrenamiento completado.',
    other_warmup_completed: 'Calentamiento completado.',
    other_cooldown_completed: 'Enfriamiento completado.',
    other_training_session_completed: 'Sesión completada. ¡Bien hecho!',
    other_youAreRunningTooFast: 'Corres demasiado rápido. Baja un poco el ritmo.',
    other_good_if_it_feels: 'Bien. Si te resulta fácil y aún puedes hablar, tu ritmo es el correcto.',
    other_youre_half_way: 'Vas por la mitad.',
    other_youre_doing_good: 'Vas muy bien. Solo queda una cuarta parte.',
    other_youre_almost_there: 'Ya casi has llegado.',
    mlassessment_place_your_phone_wall: 'Pon el teléfono en el suelo y apóyalo contra una pared.',
    mlassessment_leave_your_phone: 'Eso es. Deja el teléfono así.',
    mlassessment_move_back_until_body: 'Retrocede hasta que todo tu cuerpo entre en la imagen.',
    mlassessment_all_good_you_did_it_right: 'Todo bien. Lo has hecho correctamente.',
    mlassessment_get_ready_countdown: 'Prepárate. Corre después de la cuenta atrás.',
    mlassessment_run_in_place_conmortable: 'Corre en el lugar a un ritmo cómodo.',
    mlassessment_thats_it_you_can_stop: 'Ya está. Puedes parar.',
  },
  it: {
    other_start_running: 'Inizia a correre.',
    other_keep_moving: 'Continua quanto vuoi.',
    other_stop_and_relax: 'Fermati e rilassati.',
    other_stop_and_relax_for: 'Fermati e rilassati per',
    other_workout_completed: 'Allenamento completato.',
    other_warmup_completed: 'Riscaldamento completato.',
    other_cooldown_completed: 'Defaticamento completato.',
    other_training_session_completed: 'Sessione completata. Ben fatto!',
    other_youAreRunningTooFast: 'Stai correndo troppo veloce. Rallenta un po’.',
    other_good_if_it_feels: 'Bene. Se è facile e riesci ancora a parlare, il ritmo è giusto.',
    other_youre_half_way: 'Sei a metà.',
    other_youre_doing_good: 'Stai andando bene. Manca solo un quarto.',
    other_youre_almost_there: 'Ci sei quasi.',
    mlassessment_place_your_phone_wall: 'Metti il telefono sul pavimento e appoggialo a un muro.',
    mlassessment_leave_your_phone: 'Così va bene. Lascia il telefono così.',
    mlassessment_move_back_until_body: 'Indietreggia finché tutto il corpo è nell’inquadratura.',
    mlassessment_all_good_you_did_it_right: 'Perfetto, va bene così.',
    mlassessment_get_ready_countdown: 'Preparati. Parti dopo il conto alla rovescia.',
    mlassessment_run_in_place_conmortable: 'Corri sul posto a un ritmo comodo.',
    mlassessment_thats_it_you_can_stop: 'Finito. Puoi fermarti.',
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
