import { useRef, useState } from 'react';
import { logUnhandled } from '@/core/log';

/** A dialog that submits once and closes when that has settled. Till then nothing dismisses it: its outcome would be lost. */
export const useSubmission = (close: () => void) => {
  const hasSubmitted = useRef(false);
  const [isSubmitting, setIsSubmitting] = useState(false);
  return {
    isSubmitting,
    submit: (send: () => Promise<void>) => {
      if (hasSubmitted.current) return;
      hasSubmitted.current = true;
      setIsSubmitting(true);
      send().catch(logUnhandled('BookingService')).finally(close);
    },
    dismiss: () => {
      if (!hasSubmitted.current) close();
    },
  };
};
