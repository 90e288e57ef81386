/** What a screen reader says of a field that is pressed: what it asks for, then what it holds. */
export const spokenField = (question: string | undefined, answer: string | undefined): string | undefined =>
  [question, answer].filter(Boolean).join(', ') || undefined;
