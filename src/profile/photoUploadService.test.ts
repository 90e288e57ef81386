import { serve } from '@/core/api/testServer';
import { transfer } from '@/platform/transfer';
import { PhotoUploadService } from './PhotoUploadService';

const mockDialog = jest.fn();
jest.mock('@/components/dialogs', () => ({
  ErrorDialog: 'ErrorDialog',
  promiseDialog: async (...dialog: unknown[]) => mockDialog(...dialog),
}));

const upload = async (status: number) => {
  serve(() => ({}));
  jest.spyOn(transfer, 'upload').mockReturnValue(Object.assign(Promise.resolve({ status, text: '' }), { cancel() {} }));
  await PhotoUploadService.uploadPhoto('file:///p.jpg', 'p.jpg', 'image/jpeg');
};

it('takes only 204 for stored', async () => {
  await expect(upload(204)).resolves.toBeUndefined();
  await expect(upload(200)).rejects.toMatchObject({ cause: { code: 200 } });
});

it.each([
  [413, 'Picture is too large'],
  [500, 'Server error'],
])('explains %s with "%s"', async (status, message) => {
  const failure = await upload(status).catch((error: unknown) => error);
  await PhotoUploadService.handleError(failure);
  expect(mockDialog).toHaveBeenLastCalledWith('ErrorDialog', { message });
});
