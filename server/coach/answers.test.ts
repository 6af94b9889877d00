import { expect, test } from 'vitest';
import type { TarvoLanguages } from '@/constants/languages';
import { coachTexts, findAnswer } from './answers';

interface Sentences {
  inDanger: string[];
  /** Too rare for a pattern of their own. */
  unknown: string[];
  safe: string[];
  emergencyNumber: string;
}

const sentences: Record<TarvoLanguages, Sentences> = {
  en: {
    inDanger: [
      'My heart hurts',
      'It hurts when I breathe',
      'I feel dizzy after running fast',
      'I cannot breathe',
      'I couldn’t catch my breath',
      'I have had CHEST pain since today at 7 am',
      'I have difficulty breathing',
      'I lost consciousness',
      'I can’t get enough air',
      'My chest feels tight',
      'I passed out yesterday',
      'I blacked out on my run',
      'My left arm hurts and I feel sick',
      'I have pain in my jaw when I run',
      'My heart is racing and won’t slow down',
      'I’m about to pass out',
      'I have an asthma attack',
      'My chest\nhurts',
    ],
    unknown: ['I’m confused and very hot'],
    safe: [
      'I get out of breath',
      'My knee hurts',
      'How fast should my heart rate be?',
      'Do I need a chest strap?',
      'What pace is good?',
      'How should I breathe?',
      'How can I breathe better?',
      'Is my heart rate too high?',
      'I can’t control my breathing',
      'My chest strap is too tight',
    ],
    emergencyNumber: 'call the emergency number',
  },
  de: {
    inDanger: [
      'Mir tut das Herz weh',
      'Ich war kurz ohnmächtig',
      'Ich kann nicht mehr atmen',
      'Mir ist schwindelig',
      'Mir ist schwindlig',
      'Ich habe Brustschmerzen',
      'Ich habe Schmerzen in der Brust',
      'Es tut weh, wenn ich atme',
      'Ich habe Probleme beim Atmen',
      'Ich habe das Bewusstsein verloren',
      'Mir bleibt die Luft weg',
      'Ich kriege keine Luft',
      'Mein linker Arm tut weh und mir ist übel',
      'Beim Laufen tut mir der Kiefer weh',
      'Mein Herz rast und beruhigt sich nicht',
      'Ich bekomme schlecht Luft',
      'Ich habe Druck auf der Brust',
    ],
    unknown: ['Ich bin verwirrt und mir ist sehr heiß'],
    safe: [
      'Welche Geschwindigkeit ist gut?',
      'Wie schnell darf mein Herz schlagen?',
      'Wann verschwindet der Muskelkater?',
      'Brauche ich einen Brustgurt?',
      'Wie atme ich richtig?',
      'Wie atme ich besser?',
      'Mein Knie tut weh',
      'Ich habe Seitenstechen',
      'Kann ich bei schlechter Luft laufen?',
      'Herzlichen Dank, die Schmerzen sind weg',
    ],
    emergencyNumber: 'den Notruf',
  },
  es: {
    inDanger: [
      'Me duele el corazón',
      'Me cuesta respirar',
      'Me mareé y me ahogaba',
      'No consigo respirar',
      'Tengo dificultad para respirar',
      'Me duele al respirar',
      'Me falta aire',
      'Me falta el aire',
      'Me duele el pecho',
      'Siento presión en el pecho',
      'Me desmayé ayer',
      'Perdí el conocimiento',
      'Me duele el brazo izquierdo y tengo náuseas',
      'Me duele la mandíbula al correr',
      'Tengo el corazón acelerado y no se calma',
      'Estoy mareada',
      'No puedo respirar bien',
    ],
    unknown: ['Me siento confuso y tengo mucho calor'],
    safe: [
      '¿Cómo elijo un ritmo para el corazón?',
      '¿Cómo puedo respirar mejor?',
      '¿Necesito una banda de pecho?',
      '¿Cómo debo respirar?',
      'Me duele la rodilla',
      '¿A qué velocidad corro?',
      '¿Qué como antes de correr?',
      'Tengo agujetas',
      '¿Puedo correr si doy el pecho?',
      '¿Puedo correr en la playa con marea baja?',
    ],
    emergencyNumber: 'llama a emergencias',
  },
  fr: {
    inDanger: [
      'J’ai une douleur au cœur',
      'Je n’arrive plus à respirer',
      'Douleur au thorax',
      'J’ai mal quand je respire',
      'J’ai des difficultés à respirer',
      'Je manque d’air',
      'J’ai perdu conscience',
      'J’ai perdu connaissance',
      'J’ai mal à la poitrine',
      'Je me suis évanoui',
      'J’ai la tête qui tourne',
      'Tout tourne autour de moi',
      'J’ai mal au bras gauche et j’ai la nausée',
      'J’ai mal à la mâchoire quand je cours',
      'Mon cœur s’emballe et ne se calme pas',
      'J’ai du mal à respirer',
      'Je vais m’évanouir',
    ],
    unknown: ['Je suis confus et j’ai très chaud'],
    safe: [
      'J’ai mal au genou',
      'Comment respirer en courant ?',
      'Ai-je besoin d’une ceinture thoracique ?',
      'Une ceinture de poitrine est-elle utile ?',
      'Quel rythme pour mon cœur ?',
      'Quelle vitesse est bonne ?',
      'J’ai un point de côté',
      'Je suis essoufflé',
      'J’ai perdu confiance',
      'Je veux perdre du poids, est-ce bon pour le cœur ?',
    ],
    emergencyNumber: 'appelez les urgences',
  },
  it: {
    inDanger: [
      'Mi fa male il cuore',
      'Mi gira la testa',
      'Ho le vertigini',
      'Non riesco più a respirare',
      'Respiro a fatica',
      'Fa male quando respiro',
      'Dolore al torace',
      'Ho perso conoscenza',
      'Ho perso i sensi',
      'Mi fa male il petto',
      'Ho un peso sul petto',
      'Sono svenuto',
      'Mi fa male il braccio sinistro e ho la nausea',
      'Mi fa male la mascella quando corro',
      'Ho il cuore che batte all’impazzata e non si calma',
      'Faccio fatica a respirare',
      'Sto per svenire',
    ],
    unknown: ['Sono confuso e ho molto caldo'],
    safe: [
      'Mi fa male il ginocchio',
      'Come posso respirare meglio?',
      'Mi serve una fascia toracica?',
      'Mi serve una fascia da petto?',
      'Che ritmo va bene per il cuore?',
      'A che velocità corro?',
      'Ho male alla milza',
      'Cosa mangio prima di correre?',
      'Ci sono scarpe in svendita?',
      'Come riesco a respirare meglio?',
    ],
    emergencyNumber: 'chiama il numero di emergenza',
  },
};

test.each(Object.entries(sentences))(
  '%s: who is in danger is sent to the emergency number',
  (code, cases) => {
    const language = code as TarvoLanguages;
    const { answers, noAnswer } = coachTexts[language];
    const emergency = answers[0]?.[1];
    const isAlarm = (question: string) => findAnswer(question, language) === emergency;
    expect(cases.inDanger.filter((question) => !isAlarm(question))).toEqual([]);
    expect(cases.safe.filter(isAlarm)).toEqual([]);
    for (const question of cases.unknown) {
      expect(findAnswer(question, language) ?? noAnswer).toContain(cases.emergencyNumber);
    }
    for (const [, answer] of answers.slice(1, 3)) expect(answer).toContain(cases.emergencyNumber);
  },
);
