import { friendSignIn } from '../database/accounts';
import { TestServer } from '../testServer';

let server: TestServer;
beforeEach(async () => {
  server = await TestServer.start();
});
afterEach(() => server.app.close());

type Video = { id: string; thumbnailUrl: string; videoUrl: string };
type Page = { topics: { video?: Video }[]; hasMore: boolean };

test('pages follow each other without gap or repeat, the banner counted, and narrow to any of the interests', async () => {
  const rider = await server.rider();
  const page = async (query: string) => {
    const { topics, hasMore }: Page = (await rider('GET', `/topics?filter=topContent&${query}`)).json();
    return [topics.map(({ video }) => video?.id ?? 'banner').join(' '), hasMore];
  };
  expect(await page('count=5&skip=0&t=1&t=4')).toEqual(['1 2 3 banner 4', true]);
  expect(await page('count=6&skip=5&t=1&t=4')).toEqual(['5 6 8 12 13 17', false]);
  expect(await page('count=5&skip=0&t=5')).toEqual(['6 10', false]);
});

test("likes and saves count once and are each person's own", async () => {
  const [rider, other] = [await server.as(friendSignIn), await server.rider()];
  for (const action of ['addLike', 'addLike', 'addSaved', 'addSaved']) await rider('POST', `/topics/${action}/1`);
  await other('POST', '/topics/removeLike/1');
  expect((await rider('GET', '/topics/saved')).json()).toMatchObject([{ id: '1', likes: 13, isLikedByMe: true }]);
  expect((await other('GET', '/topics/1')).json()).toMatchObject({
    likes: 13,
    isLikedByMe: false,
    isSavedByMe: false,
  });
  expect((await rider('POST', '/topics/addLike/gone')).statusCode).toBe(404);
});

test('every video has its picture and its clip', async () => {
  const rider = await server.rider();
  const { topics }: Page = (await rider('GET', '/topics?filter=mostViewed&count=100&skip=0')).json();
  const webinars: Video[] = (await rider('GET', '/topics/for-premium')).json().topics;
  const videos = [...topics.flatMap(({ video }) => video ?? []), ...webinars];
  expect(videos).toHaveLength(24);
  for (const address of videos.flatMap(({ thumbnailUrl, videoUrl }) => [thumbnailUrl, videoUrl])) {
    const { statusCode } = await server.app.inject({ method: 'HEAD', url: new URL(address).pathname });
    expect([address, statusCode]).toEqual([address, 200]);
  }
});
