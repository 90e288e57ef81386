/** A call that comes while an earlier one is still at work does nothing, and gives nothing. */
export const oneAtATime = <Args extends unknown[], Result>(work: (...args: Args) => Promise<Result>) => {
  let isBusy = false;
  return async (...args: Args): Promise<Result | undefined> => {
    if (isBusy) return undefined;
    isBusy = true;
    try {
      return await work(...args);
    } finally {
      isBusy = false;
    }
  };
};
