import { Directory, File, Paths } from 'expo-file-system';
import { clearCache, holdFile } from '@/core/transfer/heldFiles';

test('clearing the cache reaches into folders, and spares held files and documents', async () => {
  const picked = new Directory(Paths.cache, 'DocumentPicker');
  picked.create({ intermediates: true });
  const all = [
    new File(picked, 'min häst.pdf'),
    new File(picked, 'old.pdf'),
    new File(Paths.cache, 'clip.mp4'),
    new File(Paths.document, 'queue.json'),
  ] as const;
  for (const file of all) file.write('content');
  holdFile(all[0].uri);

  await clearCache();

  expect(all.map(({ exists }) => exists)).toEqual([true, false, false, true]);
});
