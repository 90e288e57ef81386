import type { Page } from '@playwright/test';
import dayjs from 'dayjs';
import { anna, button, goBack, openScreen, signIn } from '../../../e2e/steps';
import { finishedAnalysis, sampleMetrics } from '../../../server/database/analyses/samples';
import type { Records } from '../../../server/database/seed';
import { horseIds, riderId } from '../../../server/database/seedIds';
import { longestTask, openPhone, type Row, type Subject, slowDown, timeFrom } from '../subject';

const COUNT = 500;

const fill = (records: Records) => {
  records.rideAnalyses = (['rider', 'horse'] as const).flatMap((trackingMode) =>
    Array.from({ length: COUNT }, (_, index) =>
      finishedAnalysis({
        ownerId: riderId,
        horseId: horseIds.saga,
        name: `Ride ${index + 1}`,
        date: dayjs()
          .subtract(COUNT - index, 'day')
          .format('YYYY-MM-DD'),
        trackingMode,
        pace: 'trot',
        metrics: sampleMetrics(trackingMode, 'trot', index / COUNT, index),
      }),
    ),
  );
};

const POINT = '[data-testid="graph-point"]';

/** Moves what scrolls around the graph's points in that direction by 40 in each of 200 frames. */
const fling = (page: Page, direction: 'X' | 'Y') =>
  page.evaluate(
    async ([point, axis]) => {
      let list = document.querySelector(point);
      while (list && getComputedStyle(list)[`overflow${axis}`] !== 'auto') list = list.parentElement;
      if (!list) throw new Error('Nothing is there to scroll.');
      for (let frame = 0; frame < 200; frame += 1) {
        list[axis === 'X' ? 'scrollLeft' : 'scrollTop'] += 40;
        await new Promise(requestAnimationFrame);
      }
    },
    [POINT, direction] as const,
  );

const measure = async (page: Page, whose: string, source: RegExp): Promise<Row[]> => {
  await button(page, source).waitFor();
  const opening = await timeFrom(
    page,
    'pointerup',
    () => button(page, source).tap(),
    `document.querySelector('${POINT}')`,
  );
  await page.evaluate(() => new Promise((resolve) => requestIdleCallback(resolve)));
  const scrolling = await longestTask(page, () => fling(page, 'X').then(() => fling(page, 'Y')));
  await goBack(page);
  await page.locator(POINT).first().waitFor({ state: 'detached' });
  return [
    { name: `${whose} progress over 500 analyses opens`, value: opening, unit: 'ms', aim: 1000 },
    { name: 'longest task while its graph and its page scroll', value: scrolling, unit: 'ms', aim: 50 },
  ];
};

export const subject: Subject = async ({ browser, serve }) => {
  const page = await openPhone(browser, await serve({ fill }));
  await signIn(page, anna);
  await page.getByRole('tab', { name: 'TraskTools' }).tap();
  await openScreen(page, 'MyAnalytics');
  await page.getByRole('tab', { name: 'Progress' }).tap();
  await slowDown(page);
  const rows = [...(await measure(page, "a rider's", /Me$/)), ...(await measure(page, "a horse's", /Saga$/))];
  await page.context().close();
  return rows;
};
