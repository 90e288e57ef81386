import { uploadFileWithProgress } from '@/core/transfer';
import { TokenStore } from '../tokens/TokenStore';
import * as account from './account';
import * as analyses from './analyses';
import * as horseEvents from './horseEvents';
import * as horseStatistics from './horseStatistics';
import * as horses from './horses';
import * as people from './people';
import { putUploadHorseAvatar, updateProfilePhoto, uploadImage } from './pictures';
import * as trainers from './trainers';

jest.mock('@/core/i18n', () => ({ ...jest.requireActual('@/core/i18n'), timeZoneName: 'Europe/Stockholm' }));
jest.mock('@/core/storage', () => ({ AppStorage: { setRefreshToken: async () => {} } }));
jest.mock('@/core/transfer', () => ({ packageManifest: { version: '4.56.0' }, uploadFileWithProgress: jest.fn() }));

const fetchMock = jest.fn();

beforeEach(() => {
  const answer = {
    ok: true,
    status: 200,
    headers: [],
    text: async () => '{}',
    arrayBuffer: async () => new ArrayBuffer(3),
  };
  fetchMock.mockReset().mockResolvedValue(answer);
  global.fetch = fetchMock;
  TokenStore.setTokens({ accessToken: 'access', refreshToken: 'refresh' });
});

const since = '2025-03-14T09:30:00.000Z';
const week = { fromInclusive: '2025-03-10', toInclusive: '2025-03-16' };

const report = {
  metrics: {},
  videoMetadata: { contentType: 'video/mp4', fileSize: '9', durationMillis: 1, publicUrl: 'u' },
};

type Row = [request: string, call: () => Promise<unknown>, body?: unknown];

const rows: Row[] = [
  ['GET /users?limit=5', () => trainers.searchTrainers()],
  [
    'GET /users?name=%C3%85sa%20%26%20co&competenceId=3&limit=5&skip=0',
    () => trainers.searchTrainers('Åsa & co', 3, null, undefined, 0),
  ],
  ['GET /users/like?u=a&u=b', () => trainers.getUsersLikes(['a', 'b'])],
  ['GET /users/like?', () => trainers.getUsersLikes([])],
  ['GET /users/me/students-with-next-session/', () => people.getTrainerStudents()],
  ['PUT /users/me', () => account.updateFavorites(['a']), { favoriteTrainers: ['a'] }],
  ['DELETE /trainingDiary/horses/delete-multiple?h=a&h=b', () => horses.deleteHorses(['a', 'b'])],
  ['POST /trainingDiary/horses/share/link/join?token=a%2Bb', () => horses.postJoinHorseViaShareLink('a+b')],
  ['DELETE /trainingDiary/dailyFeeds/f', () => horses.removeHorseDailyFeed('f')],
  [
    'GET /trainingDiary/calendar/2025-03-10/2025-03-16?timeZone=Europe%2FStockholm&h=a&h=b',
    () => horseEvents.getHorseEventsForSpecificHorses(week, ['a', 'b']),
  ],
  [
    'GET /trainingDiary/calendar/2025-03-14T09%3A30%3A00.000Z/2025-03-16?timeZone=UTC&allMyHorses=true',
    () => horseEvents.getHorseEventsForAllMyHorses(since, '2025-03-16', 'UTC'),
  ],
  [
    'GET /trainingDiary/eventsForCertainHorse?from=2025-03-10&timeZone=UTC&horseId=a',
    () => horseEvents.getEventsForCertainHorse('2025-03-10', null, 'UTC', 'a'),
  ],
  [
    'GET /trainingDiary/event/nearest-scheduled-reminders?allMyHorses=true',
    () => horseEvents.getHorsesNearestScheduledReminders({ allMyHorses: true }),
  ],
  [
    'GET /trainingDiary/event/nearest-scheduled-reminders?h=a&h=b',
    () => horseEvents.getHorsesNearestScheduledReminders({ horsesIds: ['a', 'b'] }),
  ],
  [
    'GET /trainingDiary/stats/v2/logged/type/detailed?h=a&since=2025-03-14T09%3A30%3A00.000Z&typeId=4',
    () => horseStatistics.getLoggedTrainingStatsDetailedByType('a', 4, since),
  ],
  ['GET /trask-tools/analysis/list-increments?ids=a%2Cb', () => analyses.getAnalysesListIncrements(['a', 'b'])],
  ['GET /trask-tools/analysis/horse/progress-list', () => analyses.getProgressScreenHorses()],
  [
    'PATCH /trask-tools/analysis/rider/a?timeZoneName=Europe%2FStockholm',
    () => analyses.patchRiderAnalysis('a', { horseId: 'h' }),
    { horseId: 'h' },
  ],
  ['POST /trask-tools/analysis/horse/a/mark-ready', () => analyses.postMarkAnalysisReady('a', 'horse', report), report],
];

it.each(rows)('%s', async (...[request, call, body]: Row) => {
  await call();
  const [url, options] = fetchMock.mock.lastCall;
  expect(`${options.method} ${url.replace(/^https?:\/\/[^/]+/, '')}`).toBe(request);
  expect(options.body).toBe(body === undefined ? undefined : JSON.stringify(body));
});

it('asks for the reference analyses without the bearer', async () => {
  await analyses.getTovanikComparisonAnalyses('trot');
  expect(fetchMock.mock.lastCall[1].headers).not.toHaveProperty('Authorization');
});

it.each([
  ['file:///tmp/IMG_0042.JPG', undefined, 'IMG_0042'],
  ['file:///tmp.d/picture', undefined, 'picture'],
  ['file:///tmp/picture', undefined, 'image.jpg'],
  ['file:///tmp/IMG_0042.JPG', 'min häst.png', 'min%20h%C3%A4st.png'],
])('uploads %s named %s as %s', async (uri, fileName, sentName) => {
  await uploadImage(uri, fileName, null);
  const [url, { body }] = fetchMock.mock.lastCall;
  expect(url).toMatch(/[^/]\/files$/);
  expect(body.get('photo')).toMatchObject({ name: sentName, type: 'image/jpeg', size: 3 });
});

it('sends profile and horse pictures raw, with a file name that fits a header', async () => {
  const picture = { uri: 'file:///tmp/a.png', fileName: 'min häst.png', type: 'image/png' };
  const onProgress = () => {};
  await updateProfilePhoto(picture, { onProgress });
  await putUploadHorseAvatar({ ...picture, horseId: 'h', onProgress });
  const sent = {
    httpMethod: 'PUT',
    headers: { 'Content-Type': 'image/png', 'X-File-Name': 'min h%C3%A4st.png', Authorization: 'Bearer access' },
    fileUrl: 'file:///tmp/a.png',
    onProgress,
  };
  expect(jest.mocked(uploadFileWithProgress).mock.calls).toEqual([
    [{ ...sent, uploadUrl: expect.stringMatching(/[^/]\/users\/photo$/) }],
    [{ ...sent, uploadUrl: expect.stringMatching(/[^/]\/trainingDiary\/horses\/h\/photo$/) }],
  ]);
});
