import { fireEvent, render, screen, waitFor } from '@testing-library/react';
import { TestWindow } from '@/components/testWindow';
import { systemAlert } from '@/platform/alert';
import { attribution } from '@/platform/attribution';
import { device } from '@/platform/device';
import { imagePicker, type PickerResult } from '@/platform/image-picker';
import { links } from '@/platform/links';
import { type PermissionStatus, permissions } from '@/platform/permissions';
import { ImagePickerActionSheet } from './ImagePickerActionSheet';
import { PhotoPicker } from './PhotoPicker';
import { photoPermissions } from './photoPermissions';
import { SavePermissionService } from './SavePermissionService';

const phone = (os: 'ios' | 'android', androidApiLevel = 0) => Object.assign(device, { os, androidApiLevel });

const answers = (status: PermissionStatus) => jest.spyOn(permissions, 'request').mockResolvedValue(status);

let showAlert: jest.SpyInstance;

beforeEach(() => {
  showAlert = jest.spyOn(systemAlert, 'show').mockImplementation((_title, _message, buttons) => {
    buttons?.[0]?.onPress?.();
  });
});

afterEach(() => jest.restoreAllMocks());

describe('permissions', () => {
  it.each([
    { os: 'ios', api: 0, read: true, save: true, asked: [] },
    { os: 'android', api: 33, read: true, save: true, asked: [] },
    { os: 'android', api: 32, read: false, save: true, asked: ['readStorage'] },
    { os: 'android', api: 28, read: false, save: false, asked: ['readStorage', 'writeStorage'] },
  ] as const)('asks on $os $api only for $asked', async ({ os, api, read, save, asked }) => {
    phone(os, api);
    const request = answers('blocked');
    expect(await photoPermissions.ensureReadPermissionIsGranted()).toBe(read);
    expect(await SavePermissionService.ensureSavePermissionGiven()).toBe(save);
    expect(request.mock.calls.flat()).toEqual(asked);
  });

  it('points to the settings after a refusal, in the words of the caller', async () => {
    phone('android', 30);
    answers('denied');
    const openSettings = jest.spyOn(links, 'openAppSettings').mockResolvedValue();
    await photoPermissions.ensureReadPermissionIsGranted({ messageIfAccessDenied: '' });
    expect(showAlert).toHaveBeenCalledWith('Access to your images', '', expect.anything());
    await waitFor(() => expect(openSettings).toHaveBeenCalled());
  });

  it('takes some of the photos for enough', async () => {
    answers('limited');
    expect(await photoPermissions.ensureCameraPermissionIsGranted()).toBe(true);
  });
});

describe('the sheet', () => {
  const photo = { uri: 'file:///p.jpg', type: 'image/jpeg', fileName: 'p.jpg', fileSize: 9 };

  const takePhoto = async (answer: PickerResult) => {
    answers('granted');
    jest.spyOn(imagePicker, 'camera').mockResolvedValue(answer);
    const onSelect = jest.fn();
    const onCancel = jest.fn();
    render(<ImagePickerActionSheet onSelect={onSelect} onCancel={onCancel} />, { wrapper: TestWindow });
    fireEvent.click(screen.getByText('Take photo...'));
    await waitFor(() => expect(onSelect.mock.calls.length + onCancel.mock.calls.length).toBe(1));
    return onSelect.mock.calls[0]?.[0];
  };

  it.each<[string, PickerResult, unknown, string[]]>([
    ['a photo', { assets: [photo] }, photo, []],
    ['a person who leaves', { didCancel: true }, undefined, []],
    ['a phone without a camera', { errorCode: 'camera_unavailable' }, undefined, ['No camera']],
    ['any other failure', { errorCode: 'others' }, undefined, []],
  ])('ends once, with %s', async (_case, answer, selected, alerts) => {
    expect(await takePhoto(answer)).toEqual(selected);
    expect(showAlert.mock.calls.map(([title]) => title)).toEqual(alerts);
  });
});

it('hands over the picked picture, counts it, and closes the sheet', async () => {
  phone('ios');
  const logEvent = jest.spyOn(attribution, 'logEvent');
  jest
    .spyOn(imagePicker, 'library')
    .mockResolvedValue({ assets: [{ uri: 'file:///p.jpg', type: 'image/png', fileName: 'p.png', fileSize: 9 }] });
  const onPhotoChange = jest.fn();
  render(<PhotoPicker onPhotoChange={onPhotoChange} />, { wrapper: TestWindow });
  fireEvent.click(screen.getByLabelText('Select a photo'));
  fireEvent.click(await screen.findByText('Choose from library...'));
  await waitFor(() =>
    expect(onPhotoChange).toHaveBeenCalledWith({ uri: 'file:///p.jpg', type: 'image/png', fileName: 'p.png' }),
  );
  expect(logEvent).toHaveBeenCalledWith('added_profile_image');
});
