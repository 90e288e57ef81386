import { files } from '@/platform/files';

const holds = new Set<{ uri: string }>();

/** Keeps a local file through a clearing of the cache, until the operation that it gives is called. */
export const holdFile = (uri: string) => {
  const hold = { uri };
  holds.add(hold);
  return () => {
    holds.delete(hold);
  };
};

export const clearCache = () => files.clearCache([...holds].map(({ uri }) => uri));
