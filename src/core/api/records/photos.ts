/** The sizes of a person's or a horse's picture; any of them may be missing. */
export type PhotoAltSizes = {
  photo72x72?: string | null;
  photo256x256?: string | null;
  photoOriginal?: string | null;
  blurhash?: string | null;
};
