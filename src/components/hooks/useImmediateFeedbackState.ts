import { useCallback, useState } from 'react';

/** Lets a control show its new state before the work behind the change runs; follows the value from outside. */
export const useImmediateFeedbackState = <Value>(value: Value, onChange: (value: Value) => void) => {
  const [shown, setShown] = useState(value);
  const [followed, setFollowed] = useState(value);
  if (!Object.is(followed, value)) {
    setFollowed(value);
    setShown(value);
  }
  const set = useCallback(
    (next: Value) => {
      setShown(next);
      setTimeout(() => onChange(next));
    },
    [onChange],
  );
  return [shown, set] as const;
};
