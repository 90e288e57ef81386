import { renderHook } from '@testing-library/react';
import { uploadFileWithProgress } from '@/core/transfer';
import { clearCache } from '@/core/transfer/heldFiles';
import { files } from '@/platform/files';
import { transfer } from '@/platform/transfer';
import { useFileHolder } from './useFileHolder';

it('spares a file from the clearing of the cache while a form or an upload holds it', async () => {
  const clear = jest.spyOn(files, 'clearCache').mockResolvedValue();
  jest
    .spyOn(transfer, 'upload')
    .mockReturnValue(Object.assign(Promise.reject(new Error('cut')), { cancel: jest.fn() }));
  const form = renderHook(useFileHolder);
  form.result.current('picked.pdf');
  const upload = uploadFileWithProgress({ httpMethod: 'PUT', uploadUrl: 'link', headers: {}, fileUrl: 'spoken.m4a' });
  await clearCache();

  form.unmount();
  await expect(upload).rejects.toThrow('cut');
  await clearCache();

  expect(clear.mock.calls).toEqual([[['picked.pdf', 'spoken.m4a']], [[]]]);
});
