import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { anna, openDiary, signIn } from '../../../e2e/steps';
import type { Records } from '../../../server/database/seed';
import { horseIds } from '../../../server/database/seedIds';
import { manyEvents } from '../../../server/testControls/manyEvents';
import { longestTask, openPhone, type Subject, slowDown } from '../subject';

const COUNT = 10_000;

/** Ten years, from "Training 1" on; the list begins with the last. */
const fill = (records: Records) => {
  const [from, to] = [dayjs().subtract(10, 'year').toISOString(), dayjs().toISOString()];
  records.horseEvents = manyEvents({ horseId: horseIds.saga, count: COUNT, from, to });
};

/** So far in each frame, until that many events lie behind. */
const scrollPast = (page: Page, events: number, step: number) =>
  page.evaluate(
    ([lastNumber, distance]) =>
      new Promise<void>((resolve, reject) => {
        const list = [...document.querySelectorAll('div')].findLast(
          (box) => box.scrollHeight > box.clientHeight && getComputedStyle(box).overflowY === 'auto',
        );
        if (!list) return reject(new Error('No list is there to scroll.'));
        const move = () => {
          const lastDrawn = Math.min(...(list.textContent?.match(/(?<=Training )\d+/g) ?? []).map(Number));
          if (lastDrawn <= lastNumber) return resolve();
          list.scrollTop += distance;
          requestAnimationFrame(move);
        };
        move();
      }),
    [COUNT - events + 1, step] as const,
  );

export const subject: Subject = async ({ browser, serve }) => {
  const page = await openPhone(browser, await serve({ fill }));
  await signIn(page, anna);
  await openDiary(page);
  await page.getByRole('checkbox', { name: 'Saga' }).hover();
  const seeMore = page.getByRole('button', { name: 'See more activities' });
  while (!(await seeMore.isVisible())) await page.mouse.wheel(0, 500);
  await seeMore.click();
  await page.getByRole('button', { name: 'Selected period' }).click();
  await page.getByRole('radio', { name: 'Total' }).click();
  await page.getByRole('dialog').waitFor({ state: 'hidden' });
  await page.getByRole('button', { name: `Training ${COUNT}` }).waitFor();
  // A phone has no pointer that hovers over the passing rows.
  await page.mouse.move(0, 0);

  const flingPast = async (events: number) => {
    const devTools = await slowDown(page);
    const longest = await longestTask(page, () => scrollPast(page, events, 60));
    await devTools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
    return longest;
  };
  const atFirst = await flingPast(200);
  await scrollPast(page, COUNT - 200, 10_000);
  const atLast = await flingPast(COUNT);
  await page.context().close();
  return [
    { name: 'all of 10,000 events, longest task while scrolling the first 200', value: atFirst, unit: 'ms', aim: 50 },
    { name: 'the same for the last 200', value: atLast, unit: 'ms', aim: 50 },
  ];
};
