import { useRef, useState } from 'react';
import { logUnhandled } from '@/core/log';

/** From here on a person wonders whether the press was noticed. */
const NOTICEABLE = 300;

/** While one press is at work, the next does nothing: the second could make a second account. */
export const useLonePress = (tag: string, action: () => Promise<unknown>) => {
  const isWorking = useRef(false);
  const [isWaiting, setWaiting] = useState(false);

  const press = () => {
    if (isWorking.current) return;
    isWorking.current = true;
    const notice = setTimeout(() => setWaiting(true), NOTICEABLE);
    action()
      .catch(logUnhandled(tag))
      .finally(() => {
        clearTimeout(notice);
        setWaiting(false);
        isWorking.current = false;
      });
  };

  return { press, isWaiting };
};
