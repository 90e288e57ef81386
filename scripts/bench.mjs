import { findChromium } from './steps/chromium.mjs';
import { install } from './steps/install.mjs';
import { root, startServer } from './steps/run.mjs';

const ROUNDS = 5;
/** About what a phone of some years ago does, on a developer's machine. */
const SLOWDOWN = 4;

const serve = async (app) => {
  const server = startServer(['--test', '--port', '0', '--app', app], ['ignore', 'pipe', 'inherit']);
  const address = await new Promise((resolve, reject) => {
    server.stdout.on('data', (text) => {
      const found = /http:\S+/.exec(text);
      if (found) resolve(found[0]);
    });
    server.on('close', () => reject(new Error('The server did not start.')));
  });
  return { address, stop: () => server.kill() };
};

const PHONE = { viewport: { width: 390, height: 844 }, locale: 'en-GB' };

const median = (values) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)];

const openSlowed = async (browser) => {
  const page = await browser.newPage(PHONE);
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', { rate: SLOWDOWN });
  await devTools.send('Network.enable');
  await devTools.send('Network.clearBrowserCache');
  const sizes = { bytes: 0 };
  const scripts = new Set();
  devTools.on('Network.responseReceived', ({ requestId, type }) => type === 'Script' && scripts.add(requestId));
  devTools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
    if (scripts.has(requestId)) sizes.bytes += encodedDataLength;
  });
  return { page, devTools, sizes };
};

const measure = async (page, devTools, sizes, text) => {
  const start = Date.now();
  const before = sizes.bytes;
  await page.getByText(text, { exact: true }).first().waitFor();
  const seconds = (Date.now() - start) / 1000;
  const kilobytes = (sizes.bytes - before) / 1000;
  const { usedSize } = await devTools.send('Runtime.getHeapUsage');
  return { seconds, kilobytes, megabytes: usedSize / 1e6 };
};

const firstScreen = (address, text) => async (browser) => {
  const { page, devTools, sizes } = await openSlowed(browser);
  page.goto(address).catch(() => undefined);
  const result = await measure(page, devTools, sizes, text);
  await page.close();
  return result;
};

const signedInHome = (address) => async (browser) => {
  const context = await browser.newContext(PHONE);
  const first = await context.newPage();
  await first.goto(address);
  await first.getByText('Log in here').click();
  await first.getByPlaceholder('email').fill('anna@example.com');
  await first.getByPlaceholder('password').fill('a&b=c');
  await first.keyboard.press('Enter');
  await first.getByText('My diary').waitFor();
  await first.close();
  const { page, devTools, sizes } = await openSlowed(context);
  page.goto(address).catch(() => undefined);
  const result = await measure(page, devTools, sizes, 'My diary');
  await context.close();
  return result;
};

const report = async (name, browser, run) => {
  const results = [];
  for (let round = 0; round < ROUNDS; round += 1) results.push(await run(browser));
  const figure = (field, digits) => median(results.map((result) => result[field])).toFixed(digits);
  console.log(
    `${name.padEnd(24)} ${figure('seconds', 2).padStart(6)} s ${figure('kilobytes', 0).padStart(6)} kB JavaScript ${figure('megabytes', 0).padStart(5)} MB memory`,
  );
};

await install();
// It uses packages, which a first run has only now.
const { buildWeb } = await import('./steps/buildWeb.mjs');
const { chromium } = await import('@playwright/test');
const browser = await chromium.launch({ executablePath: await findChromium() });
const bare = await serve(await buildWeb(`${root}dist/bare`, { EXPO_PUBLIC_BARE: '1' }));
const app = await serve(await buildWeb());

console.log(`Median of ${ROUNDS} cold starts, processor slowed ${SLOWDOWN} times, sizes as sent:\n`);
await report('bare one-text app', browser, firstScreen(bare.address, 'Tovanik'));
await report('signed-out screen', browser, firstScreen(app.address, 'Log in here'));
await report('signed-in home', browser, signedInHome(app.address));

await browser.close();
bare.stop();
app.stop();
