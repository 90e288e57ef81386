import { useRef, useState } from 'react';
import type { EmailExistHandle } from '@/components/inputs';

/** Whether an account of this role has the address already. */
export const useEmailCheck = () => {
  const emailExist = useRef<EmailExistHandle>(null);
  const running = useRef<Promise<unknown>>(undefined);
  const [isTaken, setTaken] = useState(false);

  /** No answer when the address has changed meanwhile. Fails as the server's call does. */
  const checkIfTaken = async () => {
    // A press on the button leaves the field first, and while that check runs another one would be dropped.
    await running.current;
    let answer: boolean | undefined;
    const check = emailExist.current?.check((exists) => {
      answer = exists;
      setTaken(exists);
    });
    running.current = check?.catch(() => undefined);
    await check;
    return answer;
  };

  const forget = () => {
    emailExist.current?.reset();
    setTaken(false);
  };

  return { emailExist, isTaken, checkIfTaken, forget };
};
