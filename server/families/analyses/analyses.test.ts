/*
 * Drives the analysis routes with injected requests, as three signed-in people: anna the rider,
 * lisa her friend and erik the trainer. The helpers read lists and results, create an analysis as
 * lisa and upload a clip for it, while control reaches the test controls that set progress,
 * settings and reminders. Tests with lisa's clips follow the order that the routes demand: create,
 * ask for a link, put the file, report it. The others work on the seeded analyses and their ids.
 */
import { readFileSync } from 'node:fs';
import { setTimeout as sleep } from 'node:timers/promises';
import { friendSignIn } from '../../database/accounts';
import { analysisId, analysisIds, friendId, horseIds, riderId, studentIds } from '../../database/seedIds';
import { TestServer } from '../../testServer';
import { base } from './schemas';

/**
 * A signed-in caller: it takes a method, a path and perhaps a body, and resolves to the response.
 */
type Person = Awaited<ReturnType<TestServer['rider']>>;
type Listed = { id: string; date: string; status: string };

/**
 * The tests count on the 12 seconds that the server measures for this clip.
 */
const clip = readFileSync(`${__dirname}/../../assets/clips/ride.mp4`);
const contentType = 'video/mp4';

let server: TestServer;
let anna: Person;
let lisa: Person;
let erik: Person;
// The server has to run before anybody can sign in, so only the three sign-ins go in parallel.
beforeEach(async () => {
  server = await TestServer.start();
  [anna, lisa, erik] = await Promise.all([server.rider(), server.as(friendSignIn), server.trainer()]);
});
afterEach(() => server.app.close());

const read = async (person: Person, path: string) => (await person('GET', `${base}/${path}`)).json();
/**
 * The limit of 100 puts the whole list on one page. A further query is appended as it is, so it
 * has to begin with an ampersand.
 */
const listOf = async (person: Person, query = ''): Promise<Listed[]> =>
  (await read(person, `rider?limit=100${query}`)).analyses;
const idsOf = async (person: Person, query = '') => (await listOf(person, query)).map(({ id }) => id);
const resultOf = async (person: Person, id: string) => (await read(person, `rider/${id}`)).analysisResults;
const control = (method: 'POST' | 'PATCH', path: string, payload: object) =>
  server.app.inject({ method, url: `/test-controls/${path}`, payload });
/**
 * Injected requests need no host, so only the path of the public address is used. Nobody is signed
 * in here.
 */
const fetchFile = (address: string) => server.app.inject({ url: new URL(address).pathname });

/**
 * The given fields come last and so override the defaults, as trackingMode does for a horse.
 */
const create = async (fields: object): Promise<string> =>
  (await lisa('POST', `${base}/rider`, { name: 'Trot', pace: 'trot', trackingMode: 'rider', ...fields })).json()
    .analysisId;

/**
 * Returns the body that a report of an analysis video needs. Its 11,500 ms differ from the 12,000
 * that the server measures, so a result tells which of the two was taken. The link for a source
 * video has no publicUrl, and the field is then undefined.
 */
const upload = async (id: string, kind: 'source' | 'analysis', payload = clip) => {
  const link = (await lisa('POST', `${base}/rider/${id}/${kind}-video-upload`, { contentType })).json();
  const url = new URL(link.uploadUrl).pathname;
  await server.app.inject({ method: 'PUT', url, payload, headers: { 'content-type': contentType } });
  return { contentType, fileSize: `${clip.length}`, durationMillis: 11_500, publicUrl: link.publicUrl };
};

test('a picked video is listed once it has arrived, and has its result before its status says so', async () => {
  // A short analysis keeps the wait for its end short.
  await control('PATCH', 'settings', { analysisSeconds: 0.06 });
  const id = await create({ videoSource: 'upload', recordingDate: '2024-05-03' });
  const reportArrival = () => lisa('POST', `${base}/rider/${id}/source-video-uploaded`);
  // No link has been asked for yet, so no file is awaited and the report is refused.
  expect((await reportArrival()).json().error).toBe('VIDEO_IS_MISSING');
  // Until its video is there, the analysis is in no list, and the tips still come first.
  expect(await listOf(lisa)).toEqual([]);
  expect(await read(lisa, 'rider/check-not-paid-analysis-v2')).toEqual({ shouldShowTipsFirst: true });

  const socket = await server.app.injectWS('/hosted/documents');
  const { customToken: token } = (await lisa('POST', '/users/firebase/tokens')).json();
  // The listener is attached before anything is sent, so no answer is missed. The answer with id 0
  // is that of the sign-in, and only then is the watch sent. The promise resolves with the first
  // message that tells of full progress.
  const finished = new Promise((resolve) =>
    socket.on('message', (data) => {
      const query = { path: ['analysesStatuses'] };
      if (JSON.parse(String(data)).id === 0) socket.send(JSON.stringify({ id: 1, do: 'watch', query }));
      if (String(data).includes('"progress":1,')) resolve(undefined);
    }),
  );
  socket.send(JSON.stringify({ id: 0, do: 'signIn', token }));
  await upload(id, 'source');
  await reportArrival();
  await finished;

  // As after an answer that got lost.
  await upload(id, 'source');
  // The analysis has its video by now, so the second report changes nothing and is still answered
  // with 200.
  expect((await reportArrival()).statusCode).toBe(200);
  // This is read straight after the progress message: the list must already say paid, not some
  // time later.
  expect(await listOf(lisa)).toMatchObject([
    { id, status: 'paid', date: '2024-05-03', analysisVideo: { durationMillis: 12_000 } },
  ]);
  expect(await read(lisa, 'rider/check-not-paid-analysis-v2')).toEqual({ shouldShowTipsFirst: false });
});

test("a horse's result counts the seconds of its video, which the phone has filmed but not measured", async () => {
  const id = await create({ videoSource: 'live', trackingMode: 'horse' });
  await upload(id, 'source');
  await lisa('POST', `${base}/rider/${id}/source-video-uploaded`);
  // Sets the analysis to its end without waiting for it.
  await control('POST', 'analysis-progress', { analysisId: id, progress: 1, startedMsAgo: 0 });
  // The report gave no length, so 12,000 ms were measured from the file and became 12 seconds.
  expect((await resultOf(lisa, id)).metrics).toMatchObject({ totalTimeSeconds: 12 });
});

// Both files do arrive, so the report is accepted. Only their length can't be read, and it counts
// as 0 while the analysis goes on.
test.each([
  ['no video', Buffer.from('These are words.')],
  ['cut short', clip.subarray(0, 56)],
])('a file that is %s has no length, and harms nothing', async (_name, file) => {
  const id = await create({ videoSource: 'upload' });
  await upload(id, 'source', file);
  await lisa('POST', `${base}/rider/${id}/source-video-uploaded`);
  expect(await listOf(lisa)).toMatchObject([{ status: 'analyzing', analysisVideo: { durationMillis: 0 } }]);
});

test('a measured clip has its result at once, takes one video, and its deletion takes video and link along', async () => {
  const id = await create({ videoSource: 'live', metrics: { headPitchL: 25, lowerLegL: 6, upperBodyPitchL: 0 } });
  // Metrics given at creation finish a live clip at once, before any video. hipDrop was not sent
  // and shows 999, the filler for what is unmeasured. The deviations must be exactly these two, so
  // upperBodyPitchL with its 0 is none.
  expect(await resultOf(lisa, id)).toMatchObject({
    video: null,
    metrics: { headPitchL: 25, hipDrop: 999 },
    performance: { left: expect.any(Number), back: null, right: null },
    deviations: [
      { metricName: 'headPitchL', performance: 'bad' },
      { metricName: 'lowerLegL', performance: 'ok' },
    ],
  });

  // A clip that is paid but has no video lacks only its own clip, so a source video for a new
  // analysis is refused.
  const measureAgain = await lisa('POST', `${base}/rider/${id}/source-video-upload`, { contentType });
  expect(measureAgain.json()).toEqual({ error: 'INVALID_ANALYSIS_STATE' });
  const analysisVideo = await upload(id, 'analysis');
  await lisa('POST', `${base}/rider/${id}/analysis-video-uploaded-v2`, { analysisVideo });
  const { publicUrl } = analysisVideo;
  // The length that the phone reported wins over the measured one: 11,500 and not 12,000.
  expect((await resultOf(lisa, id)).video).toMatchObject({ publicUrl, durationMillis: 11_500 });
  const askAgain = async () =>
    (await lisa('POST', `${base}/rider/${id}/analysis-video-upload`, { contentType })).json();
  // Now the video is there, and a link to a second one is refused.
  expect(await askAgain()).toEqual({ error: 'INVALID_ANALYSIS_STATE' });

  const { url } = (await lisa('POST', `${base}/${id}/share/social`, { title: '<script>', description: '' })).json();
  expect((await fetchFile(url)).body).toContain('<video');
  // The title is shown in a page, so its markup must come out escaped.
  expect((await fetchFile(url)).body).not.toContain('<script>');

  await lisa('DELETE', `${base}/rider/${id}`);
  // The analysis is gone, yet the answer is the same invalid state as before, not a missing
  // analysis.
  expect(await askAgain()).toEqual({ error: 'INVALID_ANALYSIS_STATE' });
  expect([(await fetchFile(publicUrl)).statusCode, (await fetchFile(url)).statusCode]).toEqual([404, 404]);
  // The second id is one of anna's. Ids that lisa may not see are left out of the list instead of
  // being refused.
  expect(await read(lisa, `list-increments?ids=${id},${analysisId}`)).toEqual({ analyses: [] });
});

test('a clip that was created without its measurements gets them with its video', async () => {
  const id = await create({ videoSource: 'live' });
  const videoMetadata = await upload(id, 'analysis');
  // Without metrics at creation the clip was still waiting. This one request brings both the video
  // and the metrics.
  await lisa('POST', `${base}/rider/${id}/mark-ready`, { metrics: { headTilt: 1 }, videoMetadata });
  expect(await listOf(lisa)).toMatchObject([{ status: 'paid', metrics: { headTilt: 1 } }]);
});

test('the analysis that was made last leads the list, however old its video', async () => {
  await create({ videoSource: 'live', metrics: {}, recordingDate: '2025-01-01' });
  // Places in the list begin with the time of creation in milliseconds. Within the same
  // millisecond the id would decide, and the order would be a matter of chance.
  await sleep(2);
  const ofOldVideo = await create({ videoSource: 'live', metrics: {}, recordingDate: '2024-05-03' });
  expect((await idsOf(lisa))[0]).toBe(ofOldVideo);
});

test('pages hold every analysis once, though the last of a page is deleted in between', async () => {
  const all = await idsOf(anna);
  const first = await read(anna, 'rider?limit=2');
  // With a limit of 2, all[1] is the last of the first page, the very place where the token
  // continues. The first page still holds it, so both pages together give the full list from
  // before.
  await anna('DELETE', `${base}/rider/${all[1]}`);
  const rest = await read(anna, `rider?limit=100&continuationToken=${first.continuationToken}`);
  expect([...first.analyses, ...rest.analyses].map(({ id }) => id)).toEqual(all);
  expect(rest.continuationToken).toBeNull();
});

test('nobody reaches what is not theirs, and a student may only read and set her horse', async () => {
  const sent = `${base}/rider/${analysisIds.shared}`;
  // Covers lisa as a stranger, anna as the student who may not rename, delete or pass on, and erik
  // as a trainer without access. In the last one the analysis has no student yet, so erik can't
  // give it a horse of anna's.
  const refused = await Promise.all([
    lisa('GET', sent),
    lisa('PATCH', sent, { horseId: horseIds.max }),
    lisa('POST', `${base}/${analysisIds.shared}/share/social`, { title: '', description: '' }),
    lisa('POST', `${base}/rider/${analysisId}/source-video-upload`, { contentType }),
    lisa('GET', `${base}/rider/progress?sharedWith=${riderId}`),
    lisa('GET', `${base}/share/search-users?q=a`),
    anna('PATCH', sent, { name: 'Mine' }),
    anna('DELETE', sent),
    anna('POST', `${base}/${analysisId}/share/access`, { userId: friendId }),
    erik('GET', `${base}/rider/${analysisId}`),
    erik('PATCH', `${base}/rider/${analysisIds.unsent}`, { horseId: horseIds.saga }),
  ]);
  expect(refused.map(({ statusCode }) => statusCode)).toEqual(refused.map(() => 403));
  // Where many are asked for at once, those out of reach are left out without an error.
  const details = await lisa('POST', `${base}/rider/progress/latest/details`, { analysesIds: [analysisId] });
  expect(details.json()).toEqual({ details: [] });
  expect(await idsOf(erik, `&sharedWith=${riderId}`)).not.toContain(analysisId);

  // A change of nothing but the horse is open to the student as well, and the trainer sees it.
  await anna('PATCH', sent, { horseId: horseIds.bella });
  expect((await resultOf(erik, analysisIds.shared)).horse.name).toBe('Bella');
});

test('an analysis sent on leaves the former student and her horse', async () => {
  const id = analysisIds.unsent;
  const sendTo = (userId: string) => erik('POST', `${base}/${id}/share/access`, { userId });
  await sendTo(riderId);
  // The same request was refused in the test above. Now anna is the student, and the horse is
  // looked up among hers.
  await erik('PATCH', `${base}/rider/${id}`, { horseId: horseIds.saga });
  expect(await idsOf(anna)).toContain(id);
  // Once sent, the analysis leaves the trainer's own list.
  expect(await idsOf(erik)).not.toContain(id);

  await sendTo(friendId);
  expect(await idsOf(anna)).not.toContain(id);
  // The horse was anna's, so it can't stay when lisa becomes the student.
  expect(await resultOf(lisa, id)).toMatchObject({ horse: null, sharedWithUser: { id: friendId } });
  const { students } = await read(erik, 'share/analytics-students');
  expect(students.map((student: Listed) => student.id)).toEqual([
    riderId,
    studentIds.jonas,
    studentIds.karin,
    friendId,
  ]);
});

test("the seed's rider and horse get better, each in the order that its screen reads", async () => {
  const { performances, deviations } = await read(anna, 'rider/progress');
  expect(Object.keys(performances)).toEqual(['walk', 'trot', 'canter', 'mixed']);
  // The rider's progress runs from the oldest to the newest, so the last entry has to be the
  // better one.
  expect(performances.trot.at(-1).performance.left).toBeGreaterThan(performances.trot[0].performance.left + 0.3);
  expect(deviations.trot.length).toBeGreaterThan(0);

  const saga = (await read(anna, `horse/progress?horseId=${horseIds.saga}`)).performances;
  // The horse's progress runs the other way, newest first, so here the first entry is the better
  // one.
  expect(saga[0].metrics.left.headGoodFrames).toBeGreaterThan(saga.at(-1).metrics.left.headGoodFrames * 2);
  // Without a horseId the route gives the analyses that have no horse.
  expect((await read(anna, 'horse/progress')).performances).toMatchObject([{ id: analysisIds.poorHorse }]);
  expect((await read(anna, 'horse/progress-list')).horsesIds).toEqual([horseIds.saga, horseIds.bella, null]);
});

test('every clip and picture that the results name is there', async () => {
  const results = await Promise.all((await idsOf(anna)).map((id) => resultOf(anna, id)));
  // Takes every address out of the results as text, wherever it stands in them, and each one once.
  const addresses = [...new Set(JSON.stringify(results).match(/http:[^"]+/g))];
  const answers = await Promise.all(addresses.map(fetchFile));
  // Without this the test would also pass if no address were found at all.
  expect(addresses.length).toBeGreaterThan(10);
  // Comparing the failed addresses with an empty list makes a failure name them.
  expect(addresses.filter((_address, index) => answers[index]?.statusCode !== 200)).toEqual([]);
});

test("a day's analyses stand in the diary until an event gathers them, and again when that is deleted", async () => {
  const { date } = await resultOf(anna, analysisId);
  const daysOf = async (horseId: string) =>
    (await anna('GET', `/trainingDiary/calendar/${date}/${date}?timeZone=UTC&h=${horseId}`)).json().analyses;
  // The day has two analyses in all, yet Saga counts two and Bella one, so one of them counts for
  // both horses.
  expect(await daysOf(horseIds.saga)).toEqual([{ date, analysesCount: 2 }]);
  expect(await daysOf(horseIds.bella)).toEqual([{ date, analysesCount: 1 }]);
  expect((await anna('GET', `/trainingDiary/event/analyses/${date}`)).json().analyses).toHaveLength(2);

  const body = { horsesIds: [horseIds.saga], start: `${date}T12:00:00Z`, duration: 60, trainingType: 52 };
  const event = (await anna('POST', '/trainingDiary/event/logged', { ...body, marnfeldDate: date })).json();
  // The event names only horse and day, and finds the two analyses by these.
  expect(event.analyses).toHaveLength(2);
  expect(await daysOf(horseIds.saga)).toEqual([]);
  expect((await resultOf(anna, analysisId)).horse.name).toBe('Saga');

  await anna('DELETE', `/trainingDiary/event/${event.id}`);
  expect(await daysOf(horseIds.saga)).toEqual([{ date, analysesCount: 2 }]);
});

test('the invitation to the next analysis shows once when it is due', async () => {
  const isDue = async () => (await read(anna, 'reminders/show-popup')).shouldShow;
  expect(await isDue()).toBe(false);
  await control('POST', 'analysis-reminder-due', { userId: riderId });
  expect(await isDue()).toBe(true);
  // Dismissing the invitation puts its date off, so it is no longer due.
  await anna('POST', `${base}/reminders/show-popup`);
  expect(await isDue()).toBe(false);
});
