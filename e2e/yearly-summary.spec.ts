import type { Page } from '@playwright/test';
import { newestSummaryYear } from '../server/families/yearlySummaries';
import { expect, test } from './journey';
import { anna, button, enterApp, expectInFront, expectTabs, openLink, press, shown } from './steps';

const yearWithTwoSections = newestSummaryYear() - 1;

const see = (page: Page, text: string) => expect(shown(page, text, { exact: true }).first()).toBeVisible();

const advance = async (page: Page, name = 'Next') => {
  // The story drops presses for 300 ms after each slide. A page's timers fire in order, however busy it is.
  await page.evaluate(() => new Promise((resolve) => setTimeout(resolve, 300)));
  await press(page, name);
};

type Story = { app: string; type: string; backgroundImage: string };

test('a rider plays her year and shares its picture', async ({ page, server }) => {
  await page.goto('/?driver=1&os=android');
  await enterApp(page, anna);
  await expectTabs(page);
  await server.disturb({ path: '/yearly-summaries/*', times: 1, outcome: { status: 500, body: {} } });
  await openLink(page, `tovanik://summary-${yearWithTwoSections}`);
  await press(page, 'OK');
  await expectInFront(page, 'FeedHome');
  await expect(shown(page, 'Whoa, it is a year recap!')).toHaveCount(0);

  await openLink(page, `tovanik://summary-${yearWithTwoSections}`);
  await advance(page, 'Start');
  await expect(button(page, 'Next').locator('..')).toHaveCSS('opacity', '1');
  await advance(page);
  await see(page, 'real time analyses');
  for (let presses = 0; presses < 4; presses++) await press(page, 'Next');
  await see(page, 'Your favourite trainer seems to be');
  await advance(page);
  await see(page, 'Longest ride: 500.00 m');
  await advance(page);

  await press(page, 'Share my achievements');
  await expect(button(page, 'Snapchat')).toBeVisible();
  await page.getByRole('dialog').getByRole('button', { name: 'Close' }).click();
  await expect(shown(page, 'Instagram stories')).toHaveCount(0);
  await press(page, 'Share my achievements');
  await press(page, 'Instagram stories');

  const stories = () => page.evaluate(() => window.tovanikDriver?.calls('story') as Story[]);
  await expect
    .poll(async () => (await stories()).map(({ app, type }) => [app, type]))
    .toEqual([['instagram', 'image/png']]);
  const picture = await page.evaluate(
    async ([story]) => {
      const image = await createImageBitmap(await (await fetch(story?.backgroundImage ?? '')).blob());
      const canvas = new OffscreenCanvas(image.width, image.height).getContext('2d');
      canvas?.drawImage(image, 0, 0);
      return {
        width: image.width,
        height: image.height,
        corner: [...(canvas?.getImageData(1079, 0, 1, 1).data ?? [])],
      };
    },
    await stories(),
  );
  // The darker green of the background, opaque though its view is unseen.
  const near = (channel: number) => expect.closeTo(channel, -1);
  expect(picture).toEqual({ width: 1080, height: 1920, corner: [near(0x05), near(0xab), near(0x7c), 255] });
});
