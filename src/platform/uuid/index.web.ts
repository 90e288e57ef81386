const randomDigit = () => (crypto.getRandomValues(new Uint8Array(1))[0] ?? 0) % 16;

/** Version 4. A browser makes its own on secure pages alone. */
export const newUuid = (): string =>
  'xxxxxxxx-xxxx-4xxx-yxxx-xxxxxxxxxxxx'.replace(/[xy]/g, (place) =>
    (place === 'x' ? randomDigit() : 8 + (randomDigit() % 4)).toString(16),
  );
