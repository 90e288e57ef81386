import { erik, signIn } from '../../../e2e/steps';
import { trainerId } from '../../../server/database/seedIds';
import { addStudents } from '../../../server/testControls/manyStudents';
import { median, openPhone, repeat, type Subject, slowDown, timeFrom } from '../subject';

/** The students are there, and the cover that hides the page from screen readers too is gone. */
const isShown = `[...document.querySelectorAll('[role=heading]')].some(
  (heading) => heading.textContent === 'My students' && !heading.closest('[aria-hidden=true]'))`;

export const subject: Subject = async ({ browser, serve }) => {
  const address = await serve({
    fill: (records) => addStudents(records, { trainerId, students: 200, sessions: 5000 }),
  });
  const times = await repeat(3, async () => {
    const page = await openPhone(browser, address);
    await signIn(page, erik);
    await page.waitForLoadState('networkidle');
    await slowDown(page);
    const time = await timeFrom(page, 'pointerup', () => page.getByRole('tab', { name: 'Kesmora' }).click(), isShown);
    await page.context().close();
    return time;
  });
  return [
    { name: '200 students and 5,000 sessions, the dashboard shows', value: median(times), unit: 'ms', aim: 1000 },
  ];
};
