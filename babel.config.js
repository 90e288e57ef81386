module.exports = (api) => {
  const isTest = api.env('test');
  const isForUse = api.caller((caller) => !caller?.isDev) && !isTest;
  const isForPhone = api.caller((caller) => ['ios', 'android'].includes(caller?.platform));
  return {
    presets: ['babel-preset-expo'],
    plugins: [
      './scripts/inlineIconPaths',
      ...(isForUse ? ['./scripts/directImports'] : []),
      ...(isForPhone ? ['./scripts/phoneDefaults'] : []),
      // Jest has no module loader of its own for `import()`.
      ...(isTest ? ['dynamic-import-node'] : []),
    ],
  };
};
