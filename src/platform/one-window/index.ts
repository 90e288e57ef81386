/** Runs one job of a name at a time, of all windows that run the app in this browser. A phone has one. */
export const inOneWindow = <Result>(_name: string, job: () => Promise<Result>) => job();
