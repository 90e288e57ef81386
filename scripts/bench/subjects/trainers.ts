import type { Page } from '@playwright/test';
import { anna, signIn } from '../../../e2e/steps';
import type { Records } from '../../../server/database/seed';
import { longestTask, openPhone, type Subject, slowDown } from '../subject';

const TRAINERS = 1000;
const LAST = `Trainer ${TRAINERS}`;

const fill = ({ accounts }: Records) => {
  const seeded = accounts.filter(({ type }) => type === 'Trainer');
  for (let count = seeded.length + 1; count <= TRAINERS; count += 1) {
    const model = seeded[count % seeded.length];
    if (model) accounts.push({ ...model, id: `trainer-${count}`, name: `Trainer ${count}`, email: '' });
  }
};

/** The list waits a second before each of its 200 pages; nobody needs to sit through that. */
const hurry = (page: Page) =>
  page.evaluate(`{
    const wait = setTimeout;
    globalThis.setTimeout = (run, milliseconds, ...rest) => wait(run, milliseconds === 1000 ? 50 : milliseconds, ...rest);
  }`);

/** Inside the page: a search from outside would be a long task of its own. */
const scrollToLast = (page: Page) =>
  page.getByText('All trainers/experts').evaluate(async (heading, last) => {
    let list: Element = heading;
    while (list.parentElement && getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    const deadline = performance.now() + 600_000;
    while (!list.textContent?.includes(last)) {
      if (performance.now() > deadline) throw new Error('The list has stopped growing.');
      list.scrollTop += 150;
      await new Promise(requestAnimationFrame);
    }
  }, LAST);

export const subject: Subject = async ({ browser, serve }) => {
  const page = await openPhone(browser, await serve({ fill }));
  await signIn(page, anna);
  await page.getByRole('tab', { name: 'Search trainer' }).click();
  await page.getByText('Maja Lindqvist').waitFor();
  await hurry(page);
  await slowDown(page);
  const value = await longestTask(page, () => scrollToLast(page));
  return [{ name: '1,000 trainers scrolled page by page, longest task', value, unit: 'ms', aim: 50 }];
};
