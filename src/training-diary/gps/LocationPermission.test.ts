import { connectDialogHost, type Enqueue } from '@/components/dialogs/promiseDialog';
import { systemAlert } from '@/platform/alert';
import { device } from '@/platform/device';
import { links } from '@/platform/links';
import { locationPermissions } from '@/platform/location-permission';
import type { PermissionStatus } from '@/platform/permissions';
import { LocationPermission } from './LocationPermission';

let said: string[];

const answerDialogs = (answer: string) =>
  connectDialogHost((async (draw) => {
    said.push((draw({ onResolve: jest.fn(), onReject: jest.fn() }).props as { title: string }).title);
    return answer;
  }) as Enqueue);

const notices = () => [...document.querySelectorAll('[role=alert]')].map(({ textContent }) => textContent);

beforeEach(() => {
  said = [];
  document.body.replaceChildren();
  jest.spyOn(systemAlert, 'show').mockImplementation((title) => said.push(title));
});

afterEach(() => jest.restoreAllMocks());

describe('on an iPhone', () => {
  it.each([
    ['granted', true, []],
    ['denied', false, ['Location permission denied']],
    ['restricted', false, []],
    ['disabled', false, ['Location Services', 'Unable to open system settings']],
  ] as const)('%s', async (status, mayRide, messages) => {
    jest.spyOn(locationPermissions, 'requestWhenInUse').mockResolvedValue(status);
    jest.spyOn(links, 'openAppSettings').mockRejectedValue(new Error('No settings'));
    answerDialogs('OK');
    expect(await LocationPermission.hasLocationPermission()).toBe(mayRide);
    expect(said).toEqual(messages);
    expect(notices()).toEqual([]);
  });

  it('takes a failure of the phone for a no', async () => {
    jest.spyOn(locationPermissions, 'requestWhenInUse').mockRejectedValue(new Error('Busy'));
    expect(await LocationPermission.hasLocationPermission()).toBe(false);
  });
});

describe('on Android', () => {
  type Prompt = [precise: PermissionStatus, approximate: PermissionStatus];
  const UPGRADE = ['Precise location access'];
  const BLOCKED: Prompt = ['blocked', 'granted'];

  const poseAs = (apiLevel: number, hasApproximate = false) => {
    jest.replaceProperty(device, 'os', 'android');
    jest.replaceProperty(device, 'androidApiLevel', apiLevel);
    jest
      .spyOn(locationPermissions, 'isAllowed')
      .mockImplementation(async (precision) => hasApproximate && precision === 'approximateLocation');
    return jest.spyOn(locationPermissions, 'requestBoth');
  };

  it.each<[string, Prompt[], string, boolean, string[]]>([
    ['precise', [['granted', 'granted']], '', true, []],
    ['nothing', [['blocked', 'blocked']], '', false, []],
    ['approximate', [['denied', 'granted']], '', false, []],
    ['approximate for good, and cancels', [BLOCKED], 'CANCEL', false, UPGRADE],
    ['approximate for good, twice', [BLOCKED, BLOCKED], 'OK', false, UPGRADE],
    ['approximate, then precise', [BLOCKED, ['granted', 'granted']], 'OK', true, UPGRADE],
  ])('the person allows %s', async (_, prompts, dialogAnswer, mayRide, dialogs) => {
    const prompt = poseAs(34);
    for (const [preciseLocation, approximateLocation] of prompts) {
      prompt.mockResolvedValueOnce({ preciseLocation, approximateLocation });
    }
    answerDialogs(dialogAnswer);
    expect(await LocationPermission.hasLocationPermission()).toBe(mayRide);
    expect(prompt).toHaveBeenCalledTimes(prompts.length);
    expect(said).toEqual(dialogs);
    expect(notices()).toEqual(mayRide ? [] : ['Location permission denied']);
  });

  it.each([
    ['an approximate location allowed earlier will do', 31, true],
    ['Android 10 is asked for the precise location alone', 29, false],
  ])('%s', async (_, apiLevel, hasApproximate) => {
    const prompt = poseAs(apiLevel, hasApproximate);
    const precise = jest.spyOn(locationPermissions, 'requestPrecise').mockResolvedValue('granted');
    expect(await LocationPermission.hasLocationPermission()).toBe(true);
    expect(prompt).not.toHaveBeenCalled();
    expect(precise).toHaveBeenCalledTimes(hasApproximate ? 0 : 1);
  });
});
