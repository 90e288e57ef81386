import type { Page } from '@playwright/test';
import { openRoute, quitButton, startRide } from '../../../e2e/rideSteps';
import { anna, button, goBack, openDiary, signIn } from '../../../e2e/steps';
import { routeInTheWoods } from '../../../server/database/rides/routeInTheWoods';
import type { PlayedPosition } from '../../../src/platform/driver/driver';
import { median, openPhone, repeat, type Subject, slowDown, timeFrom } from '../subject';

const SECONDS_APART = 2;
const SAMPLE = 40;

/** Four hours. */
const route = routeInTheWoods(240, SECONDS_APART).map(({ latitude, longitude, speedKph, headingDeg, accuracyM }) => ({
  latitude,
  longitude,
  speed: speedKph / 3.6,
  heading: headingDeg,
  accuracy: accuracyM,
}));

/** The clock jumps with each fix, so that the hours pass in moments. */
const ride = (page: Page, positions: PlayedPosition[], { drawEvery }: { drawEvery: number }) =>
  page.evaluate(
    async ([played, stepMs, every]) => {
      for (const [index, position] of played.entries()) {
        Reflect.set(globalThis, 'skippedMs', Reflect.get(globalThis, 'skippedMs') + stepMs);
        window.tovanikDriver?.moveTo(position);
        if ((index + 1) % every === 0) await new Promise((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
      }
    },
    [positions, SECONDS_APART * 1000, drawEvery] as const,
  );

export const subject: Subject = async ({ browser, serve }) => {
  const page = await openPhone(browser, await serve());
  await page.addInitScript('globalThis.skippedMs = 0; { const { now } = Date; Date.now = () => now() + skippedMs; }');
  await signIn(page, anna);
  await openDiary(page);
  await startRide(page);
  const devTools = await slowDown(page);
  await devTools.send('Performance.enable');

  /** Processor time of the page for one point, with the frame that draws it. */
  const costOf = async (positions: PlayedPosition[]) => {
    const busySeconds = async () =>
      (await devTools.send('Performance.getMetrics')).metrics.find(({ name }) => name === 'TaskDuration')?.value ?? 0;
    // Hurrying through the hours leaves tiles on their way and garbage, which a real ride has long got rid of.
    await page.waitForFunction(() =>
      [...document.querySelectorAll<HTMLImageElement>('.leaflet-tile')].every((tile) => tile.complete),
    );
    await devTools.send('HeapProfiler.collectGarbage');
    const before = await busySeconds();
    await ride(page, positions, { drawEvery: 1 });
    return (((await busySeconds()) - before) * 1000) / positions.length;
  };

  await ride(page, route.slice(0, 100 - SAMPLE / 2), { drawEvery: 1 });
  const hundredth = await costOf(route.slice(100 - SAMPLE / 2, 100 + SAMPLE / 2));
  await ride(page, route.slice(100 + SAMPLE / 2, -SAMPLE), { drawEvery: 20 });
  const last = await costOf(route.slice(-SAMPLE));
  await quitButton(page).click();

  const [first = 0, ...later] = await repeat(4, async () => {
    await button(page, 'See map overview').waitFor();
    const isDrawn = `document.querySelectorAll('.leaflet-overlay-pane path').length > 1`;
    await page.locator('.leaflet-container').waitFor({ state: 'detached' });
    const ms = await timeFrom(page, 'pointerup', () => openRoute(page), isDrawn);
    await goBack(page);
    return ms / 1000;
  });

  return [
    { name: `ride of ${route.length} points, the hundredth`, value: hundredth, unit: 'ms' },
    { name: `ride of ${route.length} points, the last`, value: last, unit: 'ms', aim: Math.round(2 * hundredth) },
    { name: 'its finished route opens', value: first, unit: 's', aim: 1 },
    { name: 'its finished route opens again', value: median(later), unit: 's', aim: 1 },
  ];
};
