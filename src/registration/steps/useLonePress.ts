import { useState } from 'react';
import { useOneAtATime } from '@/components/hooks';

/** From here on a person wonders whether the press was noticed. */
const NOTICEABLE = 300;

/** While one press is at work, the next does nothing: the second could make a second account. */
export const useLonePress = (tag: string, action: () => Promise<unknown>) => {
  const alone = useOneAtATime(tag);
  const [isWaiting, setWaiting] = useState(false);

  const press = () =>
    alone(() => {
      const notice = setTimeout(() => setWaiting(true), NOTICEABLE);
      return action().finally(() => {
        clearTimeout(notice);
        setWaiting(false);
      });
    });

  return { press, isWaiting };
};
