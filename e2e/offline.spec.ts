import { expect, test } from './journey';
import { alertsOf, anna, expectSignedOut, expectTabs, leaveApp, openApp, returnToApp, shown, trySignIn } from './steps';

test('without a connection everything is tried three times, then one alert asks for all', async ({
  page,
  context,
  server,
}) => {
  await openApp(page);
  await trySignIn(page, anna);
  const allowNotifications = page.getByRole('button', { name: 'OK', exact: true });
  await expect(allowNotifications).toBeVisible();
  // The feed asks for the horses too.
  await expect(shown(page, 'Saga', { exact: true })).toBeVisible();
  await leaveApp(page);

  const calls = ['PUT /users/me', 'GET /users/me', 'GET /trainingDiary/horses/my'];
  const failed: string[] = [];
  page.on('requestfailed', (request) => failed.push(`${request.method()} ${new URL(request.url()).pathname}`));
  await server.forget();
  await context.setOffline(true);
  await allowNotifications.click();
  await returnToApp(page);

  const alert = page.getByRole('alertdialog', { name: 'Connection error' });
  await expect(alert).toContainText('There is an error with your connection');
  await expect.poll(() => calls.map((call) => failed.filter((other) => other === call).length)).toEqual([3, 3, 3]);

  await context.setOffline(false);
  await alert.getByRole('button', { name: 'Try again' }).click();
  for (const call of calls) {
    const [method, path] = call.split(' ');
    // The profile is asked for once more when its change was answered on the way.
    const answers = call === 'GET /users/me' ? /^200(,200)?$/ : /^200$/;
    await expect
      .poll(async () => `${(await server.received(path, method)).map(({ status }) => status)}`)
      .toMatch(answers);
  }
  await expectTabs(page);
  expect(await alertsOf(page)).toHaveLength(1);
});

for (const [fault, failure, tries] of [
  ['a connection that fails twice', { times: 2, outcome: 'drop' }, 3],
  ['a refusal of the server', { outcome: { status: 500 } }, 1],
] as const) {
  test(`${fault} raises no alert`, async ({ page, server }) => {
    await server.disturb({ path: '/competences', ...failure });
    await openApp(page);
    await expectSignedOut(page);
    expect(await server.received('/competences')).toHaveLength(tries);
    expect(await alertsOf(page)).toEqual([]);
  });
}
