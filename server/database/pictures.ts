import { blurhashes } from './blurhashes';

export interface StoredPhoto {
  path: string;
  blurhash: string;
}

export const photo = (file: string): StoredPhoto => ({ path: `/pictures/${file}`, blurhash: blurhashes[file] ?? '' });
