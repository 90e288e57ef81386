import { expect, type Server, test } from './journey';
import { anna, expectTabs, holdTime, openScreen, shown, signIn } from './steps';

const logOf = async (server: Server) =>
  (await server.received('/client-log', 'POST')).flatMap(({ body }) => Object(body).events);

for (const [locale, texts] of [
  [
    'en-GB',
    {
      trainers: 'Search trainer',
      crashed: 'The app crashed',
      comfort: 'We will process the problem.',
      tryAgain: 'Try again',
    },
  ],
  [
    'sv-SE',
    {
      trainers: 'Sök tränare',
      crashed: 'Appen kraschade',
      comfort: 'Vi jobbar på att lösa problemet.',
      tryAgain: 'Försök igen',
    },
  ],
] as const) {
  test.describe(`with the phone in ${locale}`, () => {
    test.use({ locale });

    test('after a crash Anna goes on where the app starts, still signed in', async ({ page, server }) => {
      await page.clock.install();
      await signIn(page, anna);
      // What the start has logged is on its way, and no time passes that would send the next batch.
      await page.clock.fastForward(10_000);
      await holdTime(page);
      await page.getByRole('tab', { name: texts.trainers }).click();
      // A list without the things to choose from can't be drawn.
      await openScreen(page, 'SearchScreen');

      await expect(shown(page, texts.crashed)).toBeVisible();
      await expect(shown(page, texts.comfort)).toBeVisible();
      await expect
        .poll(() => logOf(server))
        .toContainEqual(
          expect.objectContaining({
            logLevel: 5,
            message: 'Crash',
            data: expect.stringContaining('"route":"SearchScreen"'),
          }),
        );

      await page.clock.resume();
      await server.forget();
      const tryAgain = page.getByRole('button', { name: texts.tryAgain });
      await expect(shown(tryAgain, texts.tryAgain)).toHaveCSS('text-transform', 'uppercase');
      await tryAgain.click();
      await expectTabs(page);
      // The start runs once more behind the tabs, and ends with the chats.
      await expect.poll(() => server.received('/chat')).toHaveLength(1);
      expect(await server.received('/competences')).toHaveLength(1);

      await holdTime(page);
      await server.forget();
      await page.clock.runFor(10_000);
      await expect.poll(() => server.received('/users/me/pending-activities-v2')).toHaveLength(1);
    });
  });
}
