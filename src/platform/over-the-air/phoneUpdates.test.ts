jest.mock('expo-updates', () => ({
  setUpdateRequestHeadersOverride: () => {},
  checkForUpdateAsync: () => new Promise(() => {}),
}));

const { overTheAir } = jest.requireActual<typeof import('.')>('./index.ts');

it("doesn't hold up the start of the app for a service that never answers", async () => {
  jest.useFakeTimers();
  const check = expect(overTheAir.check('key')).rejects.toThrow('does not answer');
  await jest.advanceTimersByTimeAsync(10_000);
  await check;
  jest.useRealTimers();
});
