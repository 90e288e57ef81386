/*
 * Runs several route families end to end against a test server that is started before each test
 * and closed after it. The calls go through signed-in clients from server.rider and
 * server.trainer, or straight through inject when no token should be sent. Many tests write
 * something and then read it back, so the order of the calls within a test matters.
 */
import { rideEventId, riderId, trainerId } from '../database/seedIds';
import { TestServer } from '../testServer';

let server: TestServer;
beforeEach(async () => {
  server = await TestServer.start();
});
afterEach(() => server.app.close());

test('start-up lists work without a token and in the language of the phone; all else needs one', async () => {
  // Swedish is asked for by header alone, as there is no account to take a language from. The name
  // 'Dressyr' below shows that it was heeded.
  const headers = { 'accept-language': 'sv' };
  const [competences, districts, countries] = await Promise.all(
    ['/competences', '/districts', '/countries'].map(async (url) => (await server.app.inject({ url, headers })).json()),
  );
  expect(competences[0]).toEqual({ id: 1, name: 'Dressyr' });
  expect(districts).toHaveLength(21);
  expect(countries).toContainEqual({
    code: 'SE',
    originalName: 'Sweden',
    englishName: 'Sweden',
    swedishName: 'Sverige',
    stripeIsSupported: true,
  });
  // The counterpart to the lists above: without a token this address is refused.
  expect((await server.app.inject('/users/me')).statusCode).toBe(401);
});

test('a profile takes ids, gives records, and keeps what the change did not name', async () => {
  const rider = await server.rider();
  // 'gone' matches no trainer and comes back as null in its own place in the list. A null city is
  // read back as an empty string, and the name, which is not sent, stays.
  const answer = await rider('PUT', '/users/me', { favoriteTrainers: [trainerId, 'gone'], interests: [2], city: null });
  expect(answer.json()).toMatchObject({ name: 'Anna Svensson', interests: [2], city: '' });
  expect(answer.json().favoriteTrainers).toMatchObject([{ id: trainerId, name: 'Erik Lundgren' }, null]);
});

test('a change of password ends the other phones, not this one', async () => {
  // Two separate sign-ins of the same account, each with its own token. The change is made through
  // the second, so only the first must stop working.
  const other = await server.rider();
  const rider = await server.rider();
  await rider('PUT', '/users/me', { password: 'new' });
  expect((await rider('GET', '/users/me')).statusCode).toBe(200);
  expect((await other('GET', '/users/me')).statusCode).toBe(401);
});

test('an address belongs to one account of a role', async () => {
  // The address is asked for in capitals, yet the registration below is refused for its lower-case
  // form, so case must not matter. The role is appended by each call.
  const url = '/users/login-exists?email=ANNA%40example.com&role=';
  // One address, two answers: taken for riders, free for trainers.
  expect((await server.app.inject(`${url}Rider`)).json()).toBe(true);
  expect((await server.app.inject(`${url}Trainer`)).json()).toBe(false);

  const registration = { type: 'Rider', name: 'Anna', email: 'anna@example.com', password: 'x', country: 'Norway' };
  const refused = await server.app.inject({ method: 'POST', url: '/users', payload: registration });
  expect([refused.statusCode, refused.json().error]).toEqual([400, 'The email address is already in use']);
});

test('a new trainer signs in with the amounts that were typed', async () => {
  // Amounts and competence ids are sent as text. '99.5' must become 99.5, an empty vatPercentage
  // 0, and the ids '1' and '2' full records with numeric ids.
  const payload = {
    type: 'Trainer',
    name: 'Moa',
    email: 'moa@example.com',
    password: 'x',
    country: 'Sweden',
    deviceCountry: null,
    newsLetter: false,
    invitationToken: null,
    competences: ['1', '2'],
    languages: [13],
    price45Min: '99.5',
    vatPercentage: '',
    prices: [],
    photo: '',
  };
  expect((await server.app.inject({ method: 'POST', url: '/users', payload })).statusCode).toBe(200);
  // Signing in with the password just chosen proves that the account can be used, not merely that
  // it was accepted.
  const trainer = await server.as({ role: 'Trainer', email: 'moa@example.com', password: 'x' });
  expect((await trainer('GET', '/users/me')).json()).toMatchObject({
    price45Min: 99.5,
    vatPercentage: 0,
    competences: [{ id: 1 }, { id: 2 }],
  });
});

test('trainers come in pages of five until there are no more', async () => {
  const rider = await server.rider();
  const page = async (skip: number) => (await rider('GET', `/users?limit=5&skip=${skip}`)).json();
  const pages = await Promise.all([0, 5, 10, 15].map(page));
  // The seed holds 13 trainers, so the pages are 5, 5 and 3 long. A skip beyond the end gives an
  // empty list and no error.
  expect(pages.map(({ length }) => length)).toEqual([5, 5, 3, 0]);
  const inSkane = await rider('GET', '/users?district=Sk%C3%A5ne&limit=5');
  expect(inSkane.json()).toMatchObject([{ name: 'Viktor Ahlgren' }]);
});

test('a like counts for the one who gave it', async () => {
  const [rider, trainer] = [await server.rider(), await server.trainer()];
  // The id is sent twice because the query takes several; only the first entry of the answer is
  // read.
  const likes = async (person: typeof rider) =>
    (await person('GET', `/users/like?u=${trainerId}&u=${trainerId}`)).json().likes[0];
  // The seeded number of likes is read first, so the checks below hold whatever it is.
  const { amount } = await likes(rider);
  // A JSON content type without a body has to be accepted here.
  await rider('POST', `/users/like?userId=${trainerId}`, undefined, { 'content-type': 'application/json' });
  expect(await likes(rider)).toEqual({ userId: trainerId, amount: amount + 1, likedByMe: true });
  // The trainer's own view of the same count: likedByMe depends on who asks.
  expect(await likes(trainer)).toMatchObject({ likedByMe: false });
  await rider('POST', `/users/unlike?userId=${trainerId}`);
  expect(await likes(rider)).toMatchObject({ amount, likedByMe: false });
});

test("nobody reads or changes another person's horse", async () => {
  const [rider, trainer] = [await server.rider(), await server.trainer()];
  // The rider's own horse; each call below is made by the trainer, who has no right to it.
  const [horse] = (await rider('GET', '/trainingDiary/horses/my')).json();
  const event = { horseId: horse.id, start: '2026-03-09T00:00:00.000Z', duration: 60, trainingType: 4 };
  const calls = [
    trainer('PUT', `/trainingDiary/horses?horseId=${horse.id}`, { name: 'Mine' }),
    trainer('DELETE', `/trainingDiary/horses?horseId=${horse.id}`),
    trainer('POST', '/trainingDiary/event/logged', event),
    trainer('GET', `/trainingDiary/calendar/2020-01-01/2030-01-01?timeZone=UTC&h=${horse.id}`),
    trainer('GET', `/trainingDiary/event/v2/${rideEventId}`),
  ];
  // Promise.all keeps the order of calls, so the position of a wrong code tells which call let the
  // trainer through.
  expect((await Promise.all(calls)).map(({ statusCode }) => statusCode)).toEqual([403, 403, 403, 403, 403]);
});

test("a new rider's first answers make a horse and an event on the chosen day", async () => {
  const rider = await server.rider();
  const id = (await rider('POST', '/trainingDiary/horses', { name: 'Bella', disciplineId: 5 })).json();
  await rider('PUT', `/trainingDiary/horses?horseId=${id}`, { name: 'Bella', disciplineId: 4 });
  // Names neither the name nor the discipline, so both must survive from the change before. The
  // ownerId is sent on purpose: the horse must still belong to the rider afterwards.
  await rider('PUT', `/trainingDiary/horses?horseId=${id}`, { height: '150', ownerId: trainerId });
  const horses = (await rider('GET', '/trainingDiary/horses/my')).json();
  expect(horses).toContainEqual(
    expect.objectContaining({ id, name: 'Bella', disciplineId: 4, height: '150', ownerId: riderId }),
  );

  const completedQuestionnaire = { withOverallRatingAnswer: [{ questionId: 1000, answeredValue: 3 }] };
  // Midnight UTC falls on different days by time zone: 01:00 on 9 March in Stockholm, but still
  // the evening of 8 March in New York. The calendar has to place the event by the zone in the
  // query.
  const event = { horseId: id, start: '2026-03-09T00:00:00.000Z', duration: 60, trainingType: 4 };
  await rider('POST', '/trainingDiary/event/logged', { ...event, completedQuestionnaire });
  const eventsOn = async (day: string, timeZone: string) =>
    (await rider('GET', `/trainingDiary/calendar/${day}/${day}?timeZone=${timeZone}&h=${id}`)).json().events;
  // The single overall rating of 3 is also the average.
  expect(await eventsOn('2026-03-09', 'Europe%2FStockholm')).toMatchObject([{ averageRating: 3, horseName: 'Bella' }]);
  expect(await eventsOn('2026-03-08', 'America%2FNew_York')).toHaveLength(1);
});

test('pictures come back under an address of their own; too large ones and other files are refused', async () => {
  const rider = await server.rider();
  // A length given here replaces the real one in the header, so a body of 7 bytes can claim to be
  // far larger.
  const send = (type: string, length?: string) =>
    rider('PUT', '/users/photo', Buffer.from('picture'), {
      'content-type': type,
      'x-file-name': 'me.png',
      ...(length && { 'content-length': length }),
    });
  expect((await send('image/png')).statusCode).toBe(204);
  const { photo } = (await rider('GET', '/users/me')).json();
  // Fetched without a token; only the path is used, since inject talks to the server directly.
  expect((await server.app.inject(new URL(photo).pathname)).body).toBe('picture');
  expect((await send('text/html')).statusCode).toBe(415);
  // The claimed length alone has to bring the refusal, as the body sent is tiny.
  expect((await send('image/png', '99999999')).statusCode).toBe(413);
});

test("a trainer's file goes through its storage link and shows once it has arrived", async () => {
  const [rider, trainer] = [await server.rider(), await server.trainer()];
  const materials = async () => (await rider('GET', `/users/trainer/${trainerId}/materials`)).json().materials;
  // fileSize matches the 4 bytes of 'plan' that are sent below.
  const announced = { fileName: 'plan.pdf', contentType: 'application/pdf', fileSize: 4 };
  const { uploadUrl, materialId } = (await trainer('POST', '/users/me/materials', announced)).json();
  // Confirming before the file has been sent is refused.
  expect((await trainer('POST', `/users/me/materials/${materialId}/uploaded`)).statusCode).toBe(400);

  const url = new URL(uploadUrl).pathname;
  const headers = { 'content-type': 'application/pdf' };
  const sent = await server.app.inject({ method: 'PUT', url, headers, payload: 'plan' });
  expect(sent.statusCode).toBe(200);
  // Sending the file is not enough: the material stays hidden until the trainer confirms it in the
  // next call.
  expect(await materials()).toEqual([]);
  await trainer('POST', `/users/me/materials/${materialId}/uploaded`);
  expect(await materials()).toMatchObject([{ id: materialId, fileName: 'plan.pdf', fileSize: 4 }]);
  // The rider can see the material but not delete it.
  expect((await rider('DELETE', `/users/me/materials/${materialId}`)).statusCode).toBe(403);
});
