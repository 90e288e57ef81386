/** For the log: the failure itself also holds the request, with what the person wrote. */
export const describeFailure = (failure: unknown) =>
  failure instanceof Error ? { message: failure.message, stack: failure.stack } : { message: String(failure) };
