/** A phone's picture reports the start of its load itself. */
export const useLoadStart = (_address: unknown, _onLoadStart: (() => void) | undefined) => undefined;
