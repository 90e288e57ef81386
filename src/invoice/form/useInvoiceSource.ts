import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * What a form is about, loaded anew when `load` changes. The screen keeps its own answer: the store holds one source,
 * which the same screen in another tab would replace under a half-written invoice.
 */
export const useInvoiceSource = <Source>(load: () => Promise<Source>, reset: () => void) => {
  const [loaded, setLoaded] = useState<{ source?: Source; hasFailed?: boolean }>({});
  const newest = useRef<Promise<Source>>(undefined);

  const reload = useCallback(() => {
    setLoaded({});
    const request = load();
    newest.current = request;
    const keep = (outcome: typeof loaded) => newest.current === request && setLoaded(outcome);
    request.then(
      (source) => keep({ source }),
      () => keep({ hasFailed: true }),
    );
  }, [load]);

  useEffect(reload, [reload]);
  useEffect(() => reset, [reset]);

  return { ...loaded, reload };
};
