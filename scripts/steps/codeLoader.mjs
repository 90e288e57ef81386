/**
 * Runs in the page, before the app, and so uses nothing from outside. `files` lists the parts of the code, `needs`
 * tells which of them each `import()` needs, and `first` names the modules that every start opens.
 */
export const startCodeLoader = ({ files, needs, first }) => {
  const definitions = {};
  const fetches = new Map();

  const fetchFile = (file) =>
    new Promise((resolve, reject) => {
      const script = document.createElement('script');
      script.src = files[file];
      script.onload = resolve;
      script.onerror = () => {
        fetches.delete(file);
        reject(Object.assign(new Error(`${files[file]} could not be fetched.`), { name: 'AsyncRequireError' }));
      };
      document.head.append(script);
    });

  const fetchOnce = (file) => {
    if (!fetches.has(file)) fetches.set(file, fetchFile(file));
    return fetches.get(file);
  };

  /** Defines nothing until all is there: a module that runs without its needs is broken for good. */
  const load = async (module) => {
    await Promise.all(needs[module].map(fetchOnce));
    for (const file of needs[module]) {
      definitions[file]?.();
      delete definitions[file];
    }
  };

  globalThis.defineCode = (file, define) => {
    definitions[file] = define;
  };
  // The framework sets a loader of its own, which knows of one file for each `import()`.
  Object.defineProperty(globalThis, '__loadBundleAsync', { get: () => load, set: () => {} });

  // When one of these doesn't come, the `import()` that needs it tries again and reports it.
  for (const module of first) Promise.all(needs[module].map(fetchOnce)).catch(() => {});
};
