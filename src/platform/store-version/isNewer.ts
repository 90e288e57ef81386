const numbersOf = (version: string) => version.split('.').map((part) => Number.parseInt(part, 10) || 0);

export const isNewer = (version: string, current: string): boolean => {
  const [offered, running] = [numbersOf(version), numbersOf(current)];
  const length = Math.max(offered.length, running.length);
  for (let index = 0; index < length; index += 1) {
    const difference = (offered[index] ?? 0) - (running[index] ?? 0);
    if (difference !== 0) return difference > 0;
  }
  return false;
};
