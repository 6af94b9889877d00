/** Texts are keys with their namespace, or finished texts. */
export interface SystemQuestion {
  title: string;
  message?: string;
  accept: { label: string; onPress?: () => void };
  refuse: { label: string; onPress?: () => void };
}

export interface SystemAsk {
  ask: (question: SystemQuestion) => void;
}
