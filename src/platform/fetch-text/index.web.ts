const LONGEST_SILENCE_MILLIS = 60_000;

/** Calls `hear` for each part of the text that comes. */
const readText = (answer: Response, hear: () => void) => {
  if (!answer.body) return answer.text();
  const listener = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform: (part, rest) => {
      hear();
      rest.enqueue(part);
    },
  });
  return new Response(answer.body.pipeThrough(listener)).text();
};

/** A browser would wait for ever, as would all that needs the answer, and keep one of its few connections for it. */
export const fetchText = async (url: string, call: RequestInit) => {
  const silence = new AbortController();
  let timer: ReturnType<typeof setTimeout> | undefined;
  const hear = () => {
    clearTimeout(timer);
    timer = setTimeout(() => silence.abort(new Error('Nothing has come for a minute')), LONGEST_SILENCE_MILLIS);
  };
  // While a picture goes out nothing comes, and that may take longer.
  if (!(call.body instanceof FormData)) hear();
  try {
    const answer = await fetch(url, { ...call, signal: silence.signal });
    hear();
    return { answer, text: await readText(answer, hear) };
  } finally {
    clearTimeout(timer);
  }
};
