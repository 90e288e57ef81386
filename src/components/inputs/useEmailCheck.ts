import { useRef, useState } from 'react';
import { createSerialExecutor } from '@/core/events';
import { errorMessage, logWarn } from '@/core/log';
import type { EmailExistHandle } from './EmailExist';

/** Whether an account of this role has the address already. */
export const useEmailCheck = (logTag: string) => {
  const emailExist = useRef<EmailExistHandle>(null);
  const [isTaken, setTaken] = useState(false);
  // A press on the button leaves the field first, and while that check runs another one would be dropped.
  const [runInTurn] = useState(createSerialExecutor);

  /** No answer when the address has changed meanwhile. Fails as the server's call does. */
  const checkIfTaken = (email?: string) =>
    runInTurn(async () => {
      let answer: boolean | undefined;
      try {
        await emailExist.current?.check((exists) => {
          answer = exists;
          setTaken(exists);
        }, email);
      } catch (error) {
        logWarn(logTag, 'Failed to check whether the email is in use', { message: errorMessage(error) });
        throw error;
      }
      return answer;
    });

  const forget = () => {
    emailExist.current?.reset();
    setTaken(false);
  };

  return { emailExist, isTaken, checkIfTaken, forget };
};
