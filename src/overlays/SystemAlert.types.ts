/** Each text is a key with its namespace, or already translated. */
export interface SystemQuestion {
  title: string;
  message?: string;
  accept: { label: string; onPress?: () => void };
  refuse: { label: string; onPress?: () => void };
}

export interface SystemAsk {
  ask: (question: SystemQuestion) => void;
}
