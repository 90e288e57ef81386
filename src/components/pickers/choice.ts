/** What a picker offers. The ids null, 0 and "" stand for no choice; the text "0" is a proper one. */
export type Choice = { id: string | number | null; name: string };
