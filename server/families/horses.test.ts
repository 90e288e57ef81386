/*
 * Tests the horses, their sharing and their daily feeds through HTTP requests to one running
 * server. The server is started once, and its data is reset before each test, so a test may change
 * anything but must set up its own sharing. Three callers act in the tests: anna the rider who
 * owns bella and saga, lisa her friend, and erik the trainer. The small helpers wrap the requests
 * that come back most often, and most checks read the result through a later request rather than
 * from the answer to the change.
 */
import { friendSignIn } from '../database/accounts';
import { friendId, horseIds, riderId, trainerId } from '../database/seedIds';
import { standardMeals } from '../reference/standardMeals';
import { TestServer } from '../testServer';

/**
 * Taken from TestServer itself, so the type follows when the signature of its callers changes.
 */
type Caller = Awaited<ReturnType<TestServer['as']>>;
type Named = { id: string; name: string };

const HORSES = '/trainingDiary/horses';
const FEEDS = '/trainingDiary/dailyFeeds';
const ERROR = 'TrainingDiary.SHARE_HORSE.ERROR';
const { saga, bella, max } = horseIds;

let server: TestServer;
let anna: Caller;
let lisa: Caller;
let erik: Caller;

beforeAll(async () => {
  server = await TestServer.start();
});
beforeEach(async () => {
  // The reset is awaited before the three sign in, so that they sign in to the data the test will
  // use.
  await server.app.inject({ method: 'POST', url: '/test-controls/reset' });
  [anna, lisa, erik] = await Promise.all([server.rider(), server.as(friendSignIn), server.trainer()]);
});
afterAll(() => server.app.close());

/**
 * Looks in the person's own list, which also holds horses shared with them. The result is
 * undefined when the horse is not there, so a test can use it to see whether access exists.
 */
const horseOf = async (person: Caller, horseId: string) =>
  (await person('GET', `${HORSES}/my`)).json().find(({ id }: Named) => id === horseId);
/**
 * The request carries the whole list of participants and replaces the earlier one. Called without
 * arguments it therefore takes the access away from everybody.
 */
const shareBella = (...participants: object[]) => anna('PUT', `${HORSES}/${bella}/share`, { participants });
/**
 * The link has the app's own scheme, which the test server cannot open, so only the part after the
 * question mark, token=..., is moved to the join route.
 */
const join = (person: Caller, link: string) => person('POST', `${HORSES}/share/link/join?${link.split('?')[1]}`);
const linkTo = async (horseId: string, accessLevel: string): Promise<string> =>
  (await anna('POST', `${HORSES}/${horseId}/share/link`, { accessLevel })).json().shareLink;

describe('horses', () => {
  it('changes only what a request carries, and never the owner', async () => {
    // Null and an empty text both clear a field, the weight that is not sent keeps its value, and
    // the ownerId that is sent has no effect.
    await anna('PUT', `${HORSES}?horseId=${saga}`, { height: null, birthDate: '', ownerId: friendId });
    expect(await horseOf(anna, saga)).toMatchObject({ height: null, birthDate: null, weight: '560', ownerId: riderId });
  });

  it('keeps a favourite for each person', async () => {
    expect(await horseOf(anna, max)).toMatchObject({ isFavourite: false });
    await shareBella({ userId: friendId, accessLevel: 'fullAccess' });
    await lisa('PUT', `${HORSES}?horseId=${bella}`, { isFavourite: true });
    const horses = await Promise.all([
      horseOf(lisa, bella),
      horseOf(lisa, max),
      horseOf(anna, bella),
      horseOf(anna, saga),
    ]);
    // In order: lisa's new mark on bella, her max without one, anna's bella untouched by lisa's
    // mark, and anna's saga, which is marked from the start.
    expect(horses.map(({ isFavourite }) => isFavourite)).toEqual([true, false, false, true]);
  });

  it('deletes all or nothing, and of a shared horse only the access', async () => {
    // The first id is valid and the second is not. The 404 alone would not show that bella was
    // spared, so the next line looks for her.
    expect((await anna('DELETE', `${HORSES}/delete-multiple?h=${bella}&h=unknown`)).statusCode).toBe(404);
    expect(await horseOf(anna, bella)).toBeDefined();
    await anna('DELETE', `${HORSES}/delete-multiple?h=${bella}&h=${max}`);
    expect((await anna('GET', `${HORSES}/my`)).json().map(({ name }: Named) => name)).toEqual(['Saga']);
    // Deleting max took away only anna's access: lisa still has the horse, and sharedWith gives
    // the name of the one person left instead of the word for several.
    expect(await horseOf(lisa, max)).toHaveProperty('sharedWith', 'Erik Lundgren');
  });

  it.each(['en', 'sv'])('sorts the pick lists by their names in %s', async (language) => {
    const answer = await anna('GET', `${HORSES}/creation-parameters`, undefined, { 'accept-language': language });
    for (const list of Object.values<Named[]>(answer.json())) {
      const names = list.map(({ name }) => name);
      // The names are copied before sorting because sort works in place; without the copy the list
      // would be compared with itself and the test would always pass. The collator follows the
      // language, as Swedish puts å, ä and ö after z.
      expect(names).toEqual([...names].sort(new Intl.Collator(language).compare));
    }
  });
});

describe('sharing', () => {
  // Each row holds the level, the number of allowed actions that are true, and the status for
  // changing the horse or adding a feed. Only fullAccess, with seven rights, may do either;
  // readWrite has four and still gets 403.
  it.each([
    ['readOnly', 0, 403],
    ['readOnlyWithAttachments', 1, 403],
    ['readWrite', 4, 403],
    ['fullAccess', 7, 200],
  ])('gives %s %i rights, and never that to share', async (accessLevel, rights, changeStatus) => {
    await shareBella({ userId: friendId, accessLevel });
    const horse = await horseOf(lisa, bella);
    expect(horse).toMatchObject({ isSharedWithMe: true, sharedBy: expect.stringContaining('Anna') });
    expect(Object.values(horse.allowedActions).filter(Boolean)).toHaveLength(rights);
    expect((await lisa('PUT', `${HORSES}?horseId=${bella}`, { weight: '1' })).statusCode).toBe(changeStatus);
    expect((await lisa('POST', `${FEEDS}/v2`, { horseId: bella, time: '7:0:00' })).statusCode).toBe(changeStatus);
    // The status is fixed rather than taken from the row, since even fullAccess does not let a
    // person share the horse further.
    expect((await lisa('PUT', `${HORSES}/${bella}/share`, { participants: [] })).statusCode).toBe(403);
  });

  it('names one participant and counts no further, and changes nothing for a list with a stranger', async () => {
    const withLisa = { userId: friendId, accessLevel: 'readOnly' };
    await shareBella(withLisa);
    // This list leaves lisa out, so had any of it been carried out she would have lost her access.
    // That her name is still there shows the refusal came before the change.
    expect((await shareBella({ userId: 'nobody', accessLevel: 'readOnly' })).statusCode).toBe(400);
    expect((await horseOf(anna, bella)).sharedWith).toContain('Lisa');
    await shareBella(withLisa, { userId: trainerId, accessLevel: 'readOnly' });
    expect((await horseOf(anna, bella)).sharedWith).toBe('others');
  });

  it('lets a link be followed again, without undoing what the owner has decided since', async () => {
    // The link grants fullAccess throughout, while the owner's decisions change around it.
    // Following it again after the level was lowered succeeds but leaves lisa at readOnly, and
    // once she is removed it is invalid for her.
    const link = await linkTo(bella, 'fullAccess');
    expect((await join(lisa, link)).json()).toEqual({ horseId: bella });
    await shareBella({ userId: friendId, accessLevel: 'readOnly' });
    expect((await join(lisa, link)).json()).toEqual({ horseId: bella });
    expect((await horseOf(lisa, bella)).allowedActions.updateHorse).toBe(false);
    await shareBella();
    expect((await join(lisa, link)).json().errorCode).toBe(`${ERROR}.INVALID_LINK`);
    await anna('DELETE', `${HORSES}?horseId=${bella}`);
    // A link to a deleted horse gives its own error, so the app can tell this case from a link
    // that is no longer valid.
    expect((await join(erik, link)).json().errorCode).toBe(`${ERROR}.DELETED_HORSE`);
  });

  // The second row has only two digits after the plus. The third differs from a plain lower-case
  // address by its capital, which the route ignores when it looks for an existing account.
  it.each([
    [{ email: null, phone: null }, 'NOT_ENOUGH_INFO'],
    [{ email: null, phone: '+46' }, 'INVALID_PHONE'],
    [{ email: 'Lisa@example.com', phone: null }, 'EMAIL_IN_USE'],
  ])('refuses to invite %j', async (person, reason) => {
    const answer = await anna('POST', `${HORSES}/${bella}/share/invite`, { ...person, accessLevel: 'readOnly' });
    expect(answer.json().error).toBe(`${ERROR}.${reason}`);
  });

  it('lets one person in by an invitation, at the level last saved, and nobody by one taken back', async () => {
    // Sends an invitation and reads its link from the newest mail. The calls must be awaited one
    // after the other, or the last mail could belong to another invitation.
    const invite = async (email: string) => {
      const sent = await anna('POST', `${HORSES}/${bella}/share/invite`, { email, accessLevel: 'readOnly' });
      const mails = await server.app.inject('/test-controls/mails');
      return { id: sent.json().invitationTokenId, link: mails.json().at(-1).text.split(' ').at(-1) };
    };
    const kept = await invite('moa@example.com');
    const takenBack = await invite('nils@example.com');
    // One request does two things: it raises the kept invitation from readOnly to readWrite, and
    // it takes back the other by leaving it out.
    await shareBella({ invitationTokenId: kept.id, accessLevel: 'readWrite' });
    expect((await join(lisa, takenBack.link)).statusCode).toBe(400);
    expect((await join(lisa, kept.link)).statusCode).toBe(200);
    // The person who accepted may follow the link again, but for erik the same link is used up.
    expect((await join(lisa, kept.link)).statusCode).toBe(200);
    expect((await join(erik, kept.link)).statusCode).toBe(400);
    // The invitation is now listed as a participant with a userId, at the readWrite level saved
    // before it was accepted and not the readOnly it was sent with.
    expect((await anna('GET', `${HORSES}/${bella}/share`)).json().participants).toMatchObject([
      { userId: friendId, accessLevel: 'readWrite', notAcceptedYet: false },
    ]);

    // From a list that was loaded before the invitation was accepted.
    await shareBella({ invitationTokenId: kept.id, accessLevel: 'fullAccess' });
    // The id of an accepted invitation still leads to lisa, so the older list raises her to
    // fullAccess instead of removing her. Updating the horse is a right that readWrite did not
    // give.
    expect(await horseOf(lisa, bella)).toMatchObject({ allowedActions: { updateHorse: true } });
  });

  it('finds people by name, address and number, and riders alone for a trainer', async () => {
    const { phone } = (await anna('GET', '/users/me')).json();
    const idsOf = async (field: string, term: string) =>
      (await lisa('GET', `/users/search-all?searchField=${field}&searchTerm=${term}`))
        .json()
        .users.map(({ id }: Named) => id);
    expect(await idsOf('Name', 'ERIK')).toContain(trainerId);
    expect(await idsOf('Email', 'anna@')).toContain(riderId);
    // Turns the international number into the form used within the country: the digits lose the
    // two of the country code and get a zero in front, so +46 12 34 becomes 01234.
    expect(await idsOf('Phone', `0${phone.replace(/\D/g, '').slice(2)}`)).toContain(riderId);
    // A term without digits must find nobody. Stripped to its digits it would be empty, and an
    // empty text is contained in every number.
    expect(await idsOf('Phone', 'anna')).toEqual([]);
    const riders = '/users/search-riders?searchField=Email&searchTerm=example';
    const found = (await erik('GET', riders)).json().map(({ id }: Named) => id);
    expect(found).toContain(riderId);
    expect(found).not.toContain(trainerId);
    expect((await anna('GET', riders)).statusCode).toBe(403);
  });
});

describe('daily feeds', () => {
  const mealsOf = async (horseId: string) => (await anna('GET', `${FEEDS}/v2/${horseId}`)).json().horseDailyFeeds;

  it('offers a template for each standard meal that is not saved, also for a horse that is not', async () => {
    // The empty id stands for a horse that is not saved yet. The answer follows the order of
    // standardMeals and holds templates only, with no id or time.
    expect(await mealsOf('')).toEqual(
      Object.entries(standardMeals).map(([type, templateId]) => ({ type, templateId })),
    );
    await anna('POST', `${FEEDS}/v2`, { horseId: bella, name: 'Snack', time: '9:30:00' });
    await anna('POST', `${FEEDS}/v2`, { horseId: bella, templateId: standardMeals.lunch, time: '7:5:00' });
    const meals = await mealsOf(bella);
    // The saved lunch takes the place of its template and keeps its position, while the snack,
    // which has no templateId, becomes custom and comes last although it was saved first. The time
    // 7:5:00 is returned as 07:05:00.
    expect(meals.map(({ type, time }: { type: string; time?: string }) => [type, time])).toEqual([
      ['breakfast', undefined],
      ['lunch', '07:05:00'],
      ['evening', undefined],
      ['night', undefined],
      ['custom', '09:30:00'],
    ]);
    const inSwedish = await anna('GET', `${FEEDS}/v2/${saga}`, undefined, { 'accept-language': 'sv' });
    expect(inSwedish.json().horseDailyFeeds[0]).toMatchObject({ type: 'breakfast', name: 'Morgon' });
  });

  it('is read by those who share the horse, and deleted by its author alone', async () => {
    expect((await lisa('GET', `${FEEDS}/v2/${bella}`)).statusCode).toBe(403);
    await shareBella({ userId: friendId, accessLevel: 'fullAccess' });
    // The authorId in the body names anna but is ignored; the author is lisa, who sent the
    // request.
    const { id } = (await lisa('POST', `${FEEDS}/v2`, { horseId: bella, authorId: riderId, time: '8:0:00' })).json();
    // The owner may change a feed she did not write, but not move it: the new time is saved, while
    // the horseId is ignored and the feed stays with bella.
    await anna('PATCH', `${FEEDS}/v2/${id}`, { horseId: saga, time: '9:0:00' });
    expect((await mealsOf(bella)).at(-1)).toMatchObject({ id, authorId: friendId, time: '09:00:00' });
    // Owning the horse is not enough to delete the feed, so anna is refused where lisa, its
    // author, succeeds.
    expect((await anna('DELETE', `${FEEDS}/${id}`)).statusCode).toBe(403);
    expect((await lisa('DELETE', `${FEEDS}/${id}`)).statusCode).toBe(200);
  });
});
