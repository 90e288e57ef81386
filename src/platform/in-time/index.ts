/** Gives the answer, or fails with `lateness` when it takes longer. */
export const inTime = <Answer>(answer: Promise<Answer>, millis: number, lateness: Error): Promise<Answer> => {
  let timer: ReturnType<typeof setTimeout>;
  const tooLate = new Promise<never>((_, reject) => {
    timer = setTimeout(reject, millis, lateness);
  });
  return Promise.race([answer, tooLate]).finally(() => clearTimeout(timer));
};
