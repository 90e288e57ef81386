/**
 * Runs in the page, before the app, and so uses nothing from outside. `files` gives the address of each part of the
 * code, `needs` tells which parts each `import()` needs, and `first` names the modules that every start opens.
 */
export const startCodeLoader = ({ files, needs, first }) => {
  const definitions = {};
  const fetches = new Map();

  const fetchFile = (address) =>
    new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = address;
      script.onload = resolve;
      script.onerror = () => {
        fetches.delete(address);
        reject(Object.assign(new Error(`${address} could not be fetched.`), { name: 'AsyncRequireError' }));
      };
      document.head.append(script);
    });

  const fetchOnce = (part) => {
    const address = files[part];
    if (!fetches.has(address)) fetches.set(address, fetchFile(address));
    return fetches.get(address);
  };

  /** Defines nothing until all is there: a module that runs without its needs is broken for good. */
  const load = async (module) => {
    await Promise.all(needs[module].map(fetchOnce));
    for (const part of needs[module]) {
      definitions[part]?.();
      delete definitions[part];
    }
  };

  globalThis.defineCode = (part, define) => {
    definitions[part] = define;
  };
  // The framework sets a loader of its own, which knows of one file for each `import()`.
  Object.defineProperty(globalThis, '__loadBundleAsync', { get: () => load, set: () => {} });

  // When one of these doesn't come, the `import()` that needs it tries again and reports it.
  for (const module of first) Promise.all(needs[module].map(fetchOnce)).catch(() => {});
};
