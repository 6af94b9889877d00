export interface QuizOption {
  /** Training days have numbers for keys, Monday 0. */
  key: string | number;
  /** A key of the "quiz" texts. */
  text: string;
}

export interface QuizQuestion {
  key: string;
  /** The stage it belongs to. */
  category: string;
  /** The key of its title among the "quiz" texts, without the gender at the end. */
  question: string;
  /** One of `QuizQuestionTypes`, or another type that the server still sends. */
  type: string;
  options_text?: QuizOption[];
  is_nutrition?: boolean;
  isWelcomeQuestion?: boolean;
  selectionLabel?: string;
}

/** Questions from `start` up to, but not including, `end`. */
export interface QuizStage {
  name: string;
  start: number;
  end: number;
}

/** One option, several, weekdays from Monday 0, or a figure in metric units. */
export type QuizAnswer = string | number | (string | number)[];

export type QuizAnswers = { [question: string]: QuizAnswer | undefined };
