import type { Locator } from '@playwright/test';
import { anna, signIn } from '../../../e2e/steps';
import type { Records } from '../../../server/database/seed';
import { longestTask, openPhone, type Subject, slowDown } from '../subject';

const COUNT = 500;
/** The last are the dearest: each of their pages joins the longest list. */
const MEASURED = 50;

const fill = (records: Records) => {
  const seeded = records.topics;
  records.topics = Array.from({ length: Math.ceil(COUNT / seeded.length) }, () => seeded)
    .flat()
    .slice(0, COUNT)
    .map((topic, index) => ({
      ...topic,
      id: String(index + 1),
      heading: { en: `Video ${index + 1}.`, sv: `Video ${index + 1}.` },
      isWebinar: false,
      interestIds: [1, 4],
    }));
};

/** Until the card of that video, or a later one, is drawn. */
const scrollDown = (feed: Locator, way: { toVideo: number; pointsPerFrame: number }) =>
  feed.evaluate(async (list, { toVideo, pointsPerFrame }) => {
    const lastDrawn = () => Math.max(...(list.textContent?.match(/(?<=Video )\d+(?=\.)/g) ?? []).map(Number));
    let movedAt = performance.now();
    while (lastDrawn() < toVideo) {
      const before = list.scrollTop;
      list.scrollTop += pointsPerFrame;
      if (list.scrollTop > before) movedAt = performance.now();
      if (performance.now() - movedAt > 30_000) throw new Error('The list takes in no further page.');
      await new Promise(requestAnimationFrame);
    }
  }, way);

/** React keeps each element's props on it, and gives it new ones whenever it is drawn anew. */
const countCardsRedrawnByLikes = (feed: Locator) =>
  feed.evaluate(async (list) => {
    const cards = () => [...list.querySelectorAll('article')];
    const propsOf = (card: Element) => Object.entries(card).find(([key]) => key.startsWith('__reactProps'))?.[1];
    let most = 0;
    for (const liked of cards().slice(0, 2)) {
      const before = new Set(cards().map(propsOf));
      liked.querySelector<HTMLElement>('[aria-label$="likes"]')?.click();
      await new Promise((resolve) => setTimeout(resolve, 1500));
      if (before.has(propsOf(liked))) throw new Error('The like did not show.');
      most = Math.max(most, cards().filter((card) => !before.has(propsOf(card))).length);
    }
    return most;
  });

export const subject: Subject = async ({ browser, serve }) => {
  const page = await openPhone(browser, await serve({ fill }));
  await signIn(page, anna);
  const feed = page.getByTestId('feed');
  // A phone has no pointer that hovers over the passing cards.
  await page.mouse.move(0, 0);

  await scrollDown(feed, { toVideo: COUNT - MEASURED, pointsPerFrame: 10_000 });
  // At rest, so that no work of the jump is counted.
  await page.waitForTimeout(2000);
  const redrawn = await countCardsRedrawnByLikes(feed);

  await slowDown(page);
  const longest = await longestTask(page, () => scrollDown(feed, { toVideo: COUNT, pointsPerFrame: 60 }));
  await page.context().close();
  return [
    { name: 'a feed of 500 videos, longest task in its last 50', value: longest, unit: 'ms', aim: 50 },
    { name: 'cards that a like draws anew', value: redrawn, unit: 'cards', aim: 1 },
  ];
};
