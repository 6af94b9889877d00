/** One name for a control that shows several texts. */
export const joinLabels = (...labels: (string | undefined)[]) => labels.filter(Boolean).join(', ');
