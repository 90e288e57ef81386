import { readdirSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { createServer } from '../../server/createServer';
import { createServices } from '../../server/services';
import { type Bench, type Row, SLOWDOWN, type Subject } from './subject';

const subjects = readdirSync(`${__dirname}/subjects`).map((file) => file.replace(/\.ts$/, ''));
const wanted = process.argv.length > 2 ? process.argv.slice(2) : subjects;

const print = ({ name, value, unit, aim }: Row) => {
  const figure = `${value.toFixed(value < 10 && !Number.isInteger(value) ? 2 : 0).padStart(7)} ${unit}`;
  const verdict = aim === undefined ? '' : `aim ${aim}${value > aim ? ', MISSED' : ''}`;
  console.log(`  ${name.padEnd(58)} ${figure.padEnd(18)} ${verdict}`.trimEnd());
};

const measure = async (name: string) => {
  const browser = await chromium.launch({ executablePath: process.env.CHROMIUM_PATH });
  const servers: { close(): PromiseLike<unknown> }[] = [];
  const serve: Bench['serve'] = async ({ app = process.env.BENCH_APP, fill } = {}) => {
    const options = { dataFolder: null, startFresh: true, report: () => undefined };
    const services = createServices(options);
    fill?.(services.database.records);
    const server = await createServer({ ...options, withTestControls: false, webAppFolder: app ?? null }, services);
    servers.push(server);
    return server.listen({ host: '127.0.0.1', port: 0 });
  };
  try {
    const { subject }: { subject: Subject } = require(`./subjects/${name}`);
    console.log(name);
    for (const row of await subject({ browser, serve })) print(row);
  } finally {
    await browser.close();
    for (const server of servers) await server.close();
  }
};

const main = async () => {
  const unknown = wanted.find((name) => !subjects.includes(name));
  if (unknown) throw new Error(`No subject is called "${unknown}". There are: ${subjects.join(', ')}.`);
  console.log(`Processor slowed ${SLOWDOWN} times, sizes as sent:\n`);
  for (const name of wanted) {
    await measure(name).catch((error) => {
      console.error('  could not be measured:', error);
      process.exitCode = 1;
    });
  }
};

main().catch((error) => {
  console.error(error);
  process.exit(1);
});
