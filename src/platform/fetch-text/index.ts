/** A phone gives up by itself when nothing has come for a minute; Android is told so in `app.config.ts`. */
export const fetchText = async (url: string, call: RequestInit) => {
  const answer = await fetch(url, call);
  return { answer, text: await answer.text() };
};
