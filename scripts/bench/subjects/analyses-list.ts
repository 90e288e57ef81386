import type { Page } from '@playwright/test';
import { anna, openScreen, signIn } from '../../../e2e/steps';
import { finishedAnalysis, sampleMetrics } from '../../../server/database/analyses/samples';
import type { Records } from '../../../server/database/seed';
import { riderId } from '../../../server/database/seedIds';
import { day } from '../../../server/database/time';
import { longestTask, openPhone, type Subject, slowDown } from '../subject';

const COUNT = 500;
/** Scrolling past all would take many minutes. The last are the dearest: each of their pages joins the longest list. */
const MEASURED = 50;

/** One a day, every third of the horse; the list ends with "Ride 1". */
const fill = (records: Records) => {
  records.rideAnalyses = Array.from({ length: COUNT }, (_, index) => {
    const trackingMode = index % 3 === 2 ? 'horse' : 'rider';
    return finishedAnalysis({
      ownerId: riderId,
      name: `Ride ${index + 1}.`,
      date: new Date(Date.now() - (COUNT - index) * day).toISOString().slice(0, 10),
      trackingMode,
      pace: 'trot',
      metrics: sampleMetrics(trackingMode, 'trot', index / COUNT, index),
    });
  });
};

/** Until the card of that ride, or a later card, is drawn. Gives the most videos that played at one time. */
const scrollDown = (page: Page, way: { toRide: number; pointsPerFrame: number }) =>
  page.evaluate(
    ({ toRide, pointsPerFrame }) =>
      new Promise<number>((resolve, reject) => {
        const list = [...document.querySelectorAll('div')].findLast(
          (box) => box.scrollHeight > box.clientHeight && getComputedStyle(box).overflowY === 'auto',
        );
        if (!list) return reject(new Error('No list is there to scroll.'));
        let most = 0;
        let movedAt = Date.now();
        const move = () => {
          most = Math.max(most, [...list.querySelectorAll('video')].filter(({ paused }) => !paused).length);
          const drawn = [...(list.textContent ?? '').matchAll(/Ride (\d+)\./g)];
          if (drawn.some(([, ride]) => Number(ride) <= toRide)) return resolve(most);
          const before = list.scrollTop;
          list.scrollTop += pointsPerFrame;
          if (list.scrollTop > before) movedAt = Date.now();
          if (Date.now() - movedAt > 30_000) return reject(new Error('The list takes in no further page.'));
          requestAnimationFrame(move);
        };
        move();
      }),
    way,
  );

export const subject: Subject = async ({ browser, serve }) => {
  const page = await openPhone(browser, await serve({ fill }));
  await signIn(page, anna);
  await openScreen(page, 'MyAnalytics');
  await page.getByText('Completed Analyses').waitFor();
  // A phone has no pointer that hovers over the passing cards.
  await page.mouse.move(0, 0);

  await scrollDown(page, { toRide: MEASURED, pointsPerFrame: 10_000 });
  // At rest and cleared up, so that no work of the jump is counted.
  await page.waitForTimeout(2000);
  const devTools = await slowDown(page);
  await devTools.send('HeapProfiler.collectGarbage');

  let playing = 0;
  const longest = await longestTask(page, async () => {
    playing = await scrollDown(page, { toRide: 1, pointsPerFrame: 60 });
  });
  await page.context().close();
  return [
    { name: 'a list of 500 analyses, longest task in its last 50', value: longest, unit: 'ms', aim: 50 },
    { name: 'most videos that played at once meanwhile', value: playing, unit: 'videos', aim: 1 },
  ];
};
