/*
 * Checks the diary's statistics and its paged event list over HTTP, with a diary started anew
 * before each test and closed after it. Most figures rest on a horse made within the test, whose
 * events come from log or from a test route that makes many at once. The remaining checks use
 * seeded horses, where exact numbers matter less than getting an answer.
 */
import { horseIds } from '../../database/seedIds';
import { type Diary, events, startDiary } from './diary.testing';

const stats = '/trainingDiary/stats';
const pages = '/trainingDiary/eventsForCertainHorse';
/**
 * A start early enough to leave out no event from 1970 on, for queries that must send a period but
 * do not test it.
 */
const ever = 'since=1970-01-01T00:00:00.000Z';

let diary: Diary;
beforeEach(async () => {
  diary = await startDiary();
});
afterEach(() => diary.server.app.close());

/**
 * Gives the body alone and does not look at the status, so a refusal shows up as a mismatch in the
 * test.
 */
const get = async (url: string) => (await diary.anna.ask('GET', url)).json();

const newHorse = async (): Promise<string> =>
  (await diary.anna.ask('POST', '/trainingDiary/horses', { name: 'Pi', longName: 'Pi' })).json();

/**
 * The status is checked here so that a rejected event fails at once and not later as a wrong
 * count. Whatever is in more overrides the defaults.
 */
const log = async (horseId: string, day: string, trainingType: number, more: object = {}) => {
  const event = { horseId, start: `${day}T09:00:00Z`, duration: 60, trainingType, ...more };
  expect((await diary.anna.ask('POST', `${events}/logged`, event)).statusCode).toBe(200);
};

/**
 * The height is text as a rider types it, with a decimal comma: '92,5' has to come back as the
 * number 92.5.
 */
const jumped = (height: string, seat: number) => ({
  WithOneLogicalAnswer: [{ questionId: 1, answersToOptions: [{ optionId: 12, answeredValue: true }] }],
  WithNumericAnswer: [{ questionId: 5, answeredValue: height }],
  WithRatingAnswer: [{ questionId: 100, answeredValue: seat }],
});

test('counts and details tell of the period and the group that were asked for', async () => {
  const h = await newHorse();
  // Logged before the older ride of 2 March, so the expected order of heights, 80 and then 92.5,
  // shows sorting by date and not by arrival.
  await log(h, '2020-03-09', 2, { surfaces: [1], completedQuestionnaire: jumped('92,5', 4) });
  await log(h, '2020-03-02', 2, { surfaces: [1, 3], completedQuestionnaire: jumped('80', 4) });
  // Has no surface, so it counts among the types but not among the surfaces.
  await log(h, '2020-03-03', 34);
  // Lies before the period: it raises allEventsCount to 4, and its surface, height and low rating
  // must appear nowhere else.
  await log(h, '2019-03-02', 2, { surfaces: [2], completedQuestionnaire: jumped('60', 1) });
  const period = `h=${h}&since=2020-01-01T00:00:00.000Z`;

  expect(await get(`${stats}/logged/type?${period}`)).toEqual({
    matchingEventsCount: 3,
    allEventsCount: 4,
    groups: [
      { id: 2, name: 'Show jumping', count: 2, hasDetailed: true },
      { id: 34, name: 'Farrier', count: 1, hasDetailed: false },
    ],
  });
  // The ride on surfaces 1 and 3 counts in both groups, so the group counts add up to 3 although
  // only 2 events match.
  expect(await get(`${stats}/logged/surface?${period}`)).toMatchObject({
    matchingEventsCount: 2,
    groups: [
      { name: 'Sand', count: 2 },
      { name: 'Grass', count: 1 },
    ],
  });
  expect(await get(`${stats}/planned/type?h=${h}`)).toEqual({ matchingEventsCount: 0, allEventsCount: 0, groups: [] });
  // Both rides chose the same option, which is the second of three, hence 0, 2, 0.
  expect(await get(`${stats}/v2/logged/surface/detailed?${period}&surfaceId=1`)).toMatchObject({
    groups: [{ name: 'Show jumping', count: 2 }],
    logicalQuestionStats: [{ id: 1, answers: [0, 2, 0].map((numberOfAnswersGiven) => ({ numberOfAnswersGiven })) }],
    numericQuestionStats: [{ answeredValue: 80, eventDate: '2020-03-02T09:00:00.000Z' }, { answeredValue: 92.5 }],
    ratingQuestionStats: [],
    riderRatingQuestionStats: { awfulRatingsTotal: 0, goodRatingsTotal: 2 },
    horseRatingQuestionStats: null,
  });
});

test("Bella's days on sand give every chart something to show", async () => {
  const details = await get(`${stats}/v2/logged/surface/detailed?h=${horseIds.bella}&${ever}&surfaceId=1`);
  expect(details.logicalQuestionStats).not.toEqual([]);
  expect(Object.values(details)).not.toContain(null);
  // More than one entry each, since a single one would not prove that a chart has something to
  // draw.
  for (const answers of ['groups', 'numericQuestionStats', 'ratingQuestionStats', 'overallRatingQuestionStats']) {
    expect(details[answers].length).toBeGreaterThan(1);
  }
});

// The number is the sort direction. Past events are expected latest first (-1), future ones
// earliest first (1), so both lists begin nearest to now.
test.each([
  ['2001', -1],
  ['2101', 1],
])('pages of %s hold each event once, nearest first, while the period moves and events go', async (year, direction) => {
  const horseId = await newHorse();
  // Several share each minute, also across the end of a page.
  const payload = { horseId, count: 120, from: `${year}-03-01T10:00:00Z`, to: `${year}-03-01T10:17:00Z` };
  await diary.server.app.inject({ method: 'POST', url: '/test-controls/many-events', payload });

  const listed: { id: string; start: string }[] = [];
  let ct = '';
  for (const second of [1, 2, 3]) {
    // Both ends move by a second per page, so the token has to work with a period slightly unlike
    // the one it was given for. The first request sends no token, as ct is still empty.
    const period = `from=${year}-01-01T00:00:0${second}.000Z&to=${year}-07-01T00:00:0${second}.000Z`;
    const page = await get(`${pages}?horseId=${horseId}&${period}${ct && `&ct=${ct}`}`);
    listed.push(...page.events);
    ct = page.continuationToken;
    // Deletes the last event of the page just read, so the next page must carry on although the
    // event before it is gone.
    expect((await diary.anna.ask('DELETE', `${events}/${listed.at(-1)?.id}`)).statusCode).toBeLessThan(300);
  }
  // No token after the third page means the list has ended, and 120 different ids mean nothing was
  // skipped or repeated.
  expect(ct).toBeUndefined();
  expect(new Set(listed.map(({ id }) => id)).size).toBe(120);
  const starts = listed.map(({ start }) => Date.parse(start));
  // Only the start times are compared, so events sharing a minute may stand in any order.
  expect(starts).toEqual([...starts].sort((one, other) => direction * (one - other)));
});

test('only those who may see a horse learn anything of it', async () => {
  const horseId = await newHorse();
  for (const url of [
    `${pages}?`,
    `${stats}/planned/type?`,
    `${stats}/logged/type?${ever}`,
    `${stats}/v2/logged/type/detailed?${ever}&typeId=1`,
    `${stats}/v2/logged/surface/detailed?${ever}&surfaceId=1`,
  ]) {
    const key = url.startsWith(pages) ? 'horseId' : 'h';
    expect((await diary.lisa.ask('GET', `${url}&${key}=${horseId}`)).statusCode).toBe(403);
    // The same address answers 200 for a horse that this rider may see, which shows that the 403
    // above comes from the horse and not from a malformed query.
    expect((await diary.anna.ask('GET', `${url}&${key}=${horseIds.max}`)).statusCode).toBe(200);
  }
});
