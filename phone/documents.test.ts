import { getDocumentAsync } from 'expo-document-picker';
import { File, Paths } from 'expo-file-system';
import { copyAsync } from 'expo-file-system/legacy';
import { Platform } from 'react-native';
import { files } from '@/platform/files';

jest.mock('expo-document-picker', () => ({ getDocumentAsync: jest.fn() }));

test('a document of a cloud comes whole, without holding up what Android draws', async () => {
  jest.mocked(copyAsync).mockImplementation(async ({ from, to }) => new File(to).write(`From ${from}`));
  jest.mocked(getDocumentAsync).mockImplementation(async ({ copyToCacheDirectory } = {}) => {
    const copy = new File(Paths.cache, 'copy.pdf');
    copy.write('From content://drive/7');
    const uri = copyToCacheDirectory ? copy.uri : 'content://drive/7';
    const asset = { uri, name: 'Vet 3 May.pdf', mimeType: 'application/pdf', lastModified: 0 };
    return { canceled: false, assets: [asset] };
  });

  const [document] = (await files.pickDocuments()) ?? [];

  const copiesInPicker = Platform.OS === 'ios';
  expect(getDocumentAsync).toHaveBeenCalledWith({ multiple: true, copyToCacheDirectory: copiesInPicker });
  expect(document).toMatchObject({ name: 'Vet 3 May.pdf', type: 'application/pdf', size: 22 });
  expect(document?.uri).toMatch(/^file:.*\.pdf$/);
});
