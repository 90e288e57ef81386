const claims = new Map<string, Promise<boolean>>();

const request = (name: string) =>
  new Promise<boolean>((resolve, reject) => {
    navigator.locks
      .request(name, { ifAvailable: true }, (lock) => {
        resolve(lock !== null);
        // Held until the window closes.
        return lock ? new Promise(() => undefined) : undefined;
      })
      .catch(reject);
  });

/** Gives whether this window has the name to itself, of all that run the app in this browser. */
export const claimForWindow = async (name: string): Promise<boolean> => {
  // A browser keeps locks on secure pages alone.
  if (!('locks' in navigator)) return true;
  const claim = claims.get(name) ?? request(name);
  claims.set(name, claim);
  const isOurs = await claim;
  if (!isOurs) claims.delete(name);
  return isOurs;
};
