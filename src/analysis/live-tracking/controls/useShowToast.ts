import { type ReactElement, useEffect, useState } from 'react';

const TOAST_MILLIS = 3000;

export type Toasts = ReturnType<typeof useShowToast>;

/** One toast at a time. The first has no time limit. */
export const useShowToast = (initialElement: ReactElement) => {
  const [toast, setToast] = useState<{ element: ReactElement; isTimed?: boolean } | null>({ element: initialElement });

  useEffect(() => {
    if (!toast?.isTimed) return;
    const timer = setTimeout(() => setToast(null), TOAST_MILLIS);
    return () => clearTimeout(timer);
  }, [toast]);

  return {
    toastElement: toast?.element,
    showToast: (element: ReactElement) => setToast({ element, isTimed: true }),
    dismissToast: () => setToast(null),
  };
};
