import type { Page } from '@playwright/test';
import { trainerId } from '../server/database/seedIds';
import { expect, type Server, test } from './journey';
import {
  anna,
  button,
  erik,
  expectInFront,
  goBack,
  holdCall,
  holdTime,
  openLink,
  openScreen,
  press,
  shown,
  signIn,
} from './steps';

const hearts = (page: Page) => page.getByRole('checkbox', { name: /^Favou?rit/ });

const openSearch = (page: Page) => page.getByRole('tab', { name: /^(Search trainer|Sök tränare)/ }).click();

const viewAll = (page: Page, section: string) =>
  page.getByRole('heading', { name: section }).locator('..').getByRole('button', { name: 'View all' }).click();

const searchFor = async (page: Page, name: string) => {
  await page.getByRole('textbox').fill(name);
  await page.keyboard.press('Enter');
  await expect(page.getByRole('button', { name: /^\p{Lu}\p{Ll}+ \p{Lu}\p{Ll}+$/u })).toHaveText([name]);
};

const openProfile = async (page: Page, name: string) => {
  await searchFor(page, name);
  await button(page, name).click();
  await expect(page.getByRole('heading', { name })).toBeVisible();
};

const star = (page: Page, question: RegExp, count: number) =>
  page.getByRole('radiogroup', { name: question }).getByRole('radio', { name: `${count} / 5` });

const sentFavourites = async (server: Server) =>
  (await server.received('/users/me', 'PUT')).flatMap(({ body, status }) =>
    status === 200 ? [(body as { favoriteTrainers: string[] }).favoriteTrainers] : [],
  );

test('a rider removes two favourites at once on a slow server, and takes the first removal back', async ({
  page,
  server,
}) => {
  await page.clock.install();
  await signIn(page, anna);
  await openSearch(page);
  await searchFor(page, 'Maja Lindqvist');
  await server.disturb({ path: '/users/me', method: 'PUT', outcome: { status: 500 } });
  const firstCall = holdCall(page, '**/users/me');
  await hearts(page).click();
  await expect(shown(page, "Trainer is added to 'Favourite trainers' list")).toBeVisible();
  await (await firstCall).continue();
  await expect(hearts(page)).not.toBeChecked();
  await hearts(page).click();
  await expect.poll(() => sentFavourites(server)).toEqual([[trainerId, expect.any(String)]]);
  // Past the end of both toasts, of which the second one's would cut the next toast short.
  await page.clock.fastForward(3000);
  await expect(button(page, 'DETAILS')).toBeHidden();

  await page.getByRole('tab', { name: 'Home' }).click();
  await viewAll(page, 'My favorite trainers');
  await expect(hearts(page)).toHaveCount(2);
  await holdTime(page);
  await server.disturb({ path: '/users/me', method: 'PUT', delayMs: 500, times: 2 });
  await hearts(page).evaluateAll((all: HTMLElement[]) => {
    for (const heart of all) heart.click();
  });
  await expect(button(page, 'Find your trainer')).toBeVisible();
  await expect.poll(async () => (await sentFavourites(server)).slice(2)).toEqual([[]]);

  await page.clock.runFor(2900);
  await button(page, 'CANCEL').click();
  await expect(button(page, 'Erik Lundgren')).toBeVisible();
  expect((await sentFavourites(server)).at(-1)).toEqual([trainerId]);
  await expect(shown(page, "Trainer will be removed from 'Favorite trainers' list")).toBeVisible();
  await page.clock.runFor(100);
  await expect(button(page, 'CANCEL')).toBeHidden();
});

test.describe('in Swedish', () => {
  test.use({ locale: 'sv-SE' });
  test('a rider adds a favourite on its profile', async ({ page }) => {
    await signIn(page, anna);
    await openSearch(page);
    await openProfile(page, 'Lars Holm');
    await expect(shown(page, /^Danmark$/).last()).toBeVisible();
    await hearts(page).click();
    await expect(shown(page, 'Tränare tillagd i ”Mina favorittränare”').last()).toBeVisible();
    await expect(hearts(page)).toBeChecked();
  });
});

test('a trainer only reads the profile of another one', async ({ page, server }) => {
  await signIn(page, erik);
  await openSearch(page);
  await openProfile(page, 'Maja Lindqvist');
  await expect(shown(page, 'Maja Lindqvist is recommended by 2 users, with an average rating of 4.5')).toBeVisible();
  await expect(page.getByRole('checkbox', { name: /41/ })).toBeVisible();
  await expect(hearts(page)).toHaveCount(0);
  await expect(page.getByRole('button', { name: /Chat|Share Profile|Face-to-Face/ })).toHaveCount(0);
  await expect(shown(page, 'Public uploads')).toBeVisible();
  expect(await server.received('/book-and-connect/log/trainer-profile-viewed')).toEqual([]);
});

test('a rider is warned of a trainer who takes no new students, and books or writes to one who does', async ({
  page,
  server,
}) => {
  const prices = page
    .getByRole('heading', { name: 'Prices' })
    .locator('..')
    .getByText(/^\d+ SEK$/);
  await signIn(page, anna);
  await openSearch(page);
  await openProfile(page, 'Sofia Marklund');
  await expect(page.getByRole('button', { name: /Chat|Share Profile|See all/ })).toHaveCount(0);
  await expect(prices).toHaveCount(5);
  await button(page, 'Feedback').click();
  await expect(shown(page, 'Not available for new students').last()).toBeVisible();
  await button(page, 'Continue').click();
  await expectInFront(page, 'Book');
  await goBack(page);
  await expectInFront(page, 'ViewTrainer');
  await goBack(page);

  await openProfile(page, 'Maja Lindqvist');
  await expect(prices).toHaveCount(6);
  await button(page, 'See all').click();
  await expect(prices).toHaveCount(8);
  for (const [name, route] of Object.entries({ Digital: 'BookDuration', Feedback: 'Feedback', Chat: 'Chat' })) {
    await button(page, name).click();
    await expectInFront(page, route);
    await goBack(page);
  }
  const reports = await server.received('/book-and-connect/log/trainer-profile-viewed');
  expect(reports.map(({ body }) => body)).toMatchObject([{ context: 'Search' }, { context: 'Search' }]);
});

test('the list grows as it is scrolled, by the last search and not by what was typed since', async ({
  page,
  server,
}) => {
  await signIn(page, anna);
  await openSearch(page);
  await expect(shown(page, 'All trainers/experts')).toBeVisible();
  await page.getByRole('textbox').fill('Not searched');
  await page.mouse.move(200, 500);
  const asked = async () => (await server.received('/users', 'GET')).map(({ query }) => query);
  await expect(async () => {
    await page.mouse.wheel(0, 3000);
    expect(await asked()).toHaveLength(4);
  }).toPass({ intervals: [400] });
  expect(await asked()).toEqual(['limit=5', 'limit=5&skip=5', 'limit=5&skip=10', 'limit=5&skip=13']);
  await expect(button(page, 'Freja Dahl')).toBeVisible();
});

test('reused cards show their own trainer, are read in the order seen, and keep their place while covered', async ({
  page,
}) => {
  const likes = page.getByRole('checkbox', { name: /like/i });
  const cards = page.locator('[data-place]').filter({ has: hearts(page) });
  const last = button(page, 'Freja Dahl');
  await signIn(page, anna);
  await openSearch(page);
  await expect(hearts(page).first()).toBeChecked();
  await likes.first().check();
  const firstPortrait = await cards.first().locator('img').first().getAttribute('src');
  await page.route('**/pictures/people/**', () => undefined);

  await page.mouse.move(200, 500);
  await expect(async () => {
    await page.mouse.wheel(0, 700);
    await expect(last).toBeInViewport({ timeout: 400 });
  }).toPass({ intervals: [0] });
  await expect(button(page, 'Erik Lundgren')).toHaveCount(0);
  await expect(cards.getByRole('checkbox', { checked: true })).toHaveCount(0);
  await expect(cards.locator(`img[src="${firstPortrait}"]`)).toHaveCount(0);
  await expect(async () => {
    const tops = await hearts(page).evaluateAll((all) => all.map((heart) => heart.getBoundingClientRect().top));
    expect(tops).toEqual([...tops].sort((a, b) => a - b));
  }).toPass({ timeout: 5000 });

  await last.click();
  await expect(page.getByRole('heading', { name: 'Freja Dahl' })).toBeVisible();
  await goBack(page);
  await expect(last).toBeInViewport();
  await page.getByRole('tab', { name: 'Home' }).click();
  await expect(page.getByRole('heading', { name: 'Suggested trainers' })).toBeVisible();
  await openSearch(page);
  await expect(last).toBeInViewport();

  await openSearch(page);
  await expect(page.getByRole('textbox')).toBeInViewport();
  await expect(hearts(page).first()).toBeChecked();
  await expect(likes.first()).toBeChecked();
});

test('the lists of trainers open from the feed and the banner, and a profile tells where it was opened', async ({
  page,
  server,
}) => {
  const banner = { text: 'Whom others look at', icon: 'calendar', screen: 'MostViewedTrainers' };
  await server.control('PATCH', 'settings', { headerBanner: banner });
  await signIn(page, anna);
  await viewAll(page, 'Suggested trainers');
  await press(page, 'BOOK, Erik Lundgren');
  await expectInFront(page, 'Book');
  await goBack(page);
  await press(page, 'Erik Lundgren');
  await expect(page.getByRole('heading', { name: 'Erik Lundgren' })).toBeVisible();

  await server.disturb({ path: '/suggestion/trainers/most-viewed', outcome: { status: 500 } });
  await openSearch(page);
  await press(page, banner.text);
  await press(page, 'Try again');
  await press(page, /^Maja Lindqvist Number of views for the last 7 days: \d+$/);
  await expect(page.getByRole('heading', { name: 'Maja Lindqvist' })).toBeVisible();
  await expect
    .poll(async () => (await server.received('/book-and-connect/log/trainer-profile-viewed')).map(({ body }) => body))
    .toMatchObject([{ context: 'SuggestedTrainersCarousel' }, { context: 'MostViewed' }]);
});

test('a link searches for a name, and a refused search is offered again', async ({ page, server }) => {
  await signIn(page, anna);
  await server.disturb({ path: '/users', method: 'GET', outcome: { status: 500 } });
  await openLink(page, "tovanik://searchtrainers/trainers?trainer='Maja'");
  await press(page, 'Try again');
  await expect(button(page, 'Maja Lindqvist')).toBeVisible();
  await expect(button(page, 'Erik Lundgren')).toBeHidden();
  await expect(page.getByRole('textbox')).toHaveValue('Maja');
});

test('the first star creates a review, and another one changes it', async ({ page, server }) => {
  await signIn(page, anna);
  await openSearch(page);
  await openScreen(page, 'AddTrainerReview', { trainerId, trainerName: 'Erik', authorName: 'Anna' });
  await star(page, /recommend Erik/, 4).click();
  await star(page, /recommend Erik/, 2).click();
  await expect
    .poll(() => server.received('/users/reviews'))
    .toMatchObject([
      { method: 'POST', status: 200, body: { id: null, firstQuestionAnswer: 4 } },
      { method: 'PATCH', status: 200, body: { id: expect.any(String), firstQuestionAnswer: 2 } },
    ]);
});

test('a review outlasts a server that is down, and is created once', async ({ page, server }) => {
  const send = () => button(page, 'Send review').click();
  const saves = async () =>
    (await server.received('/users/reviews')).map(({ method, status }) => `${method} ${status}`);
  await signIn(page, anna);
  await openSearch(page);
  await openScreen(page, 'AddTrainerReview', { trainerId, trainerName: 'Erik', authorName: 'Anna' });
  await send();
  await expect(shown(page, 'This question must be answered')).toBeVisible();

  await server.disturb({ path: '/users/reviews', times: 2, outcome: { status: 500 } });
  await star(page, /recommend Erik/, 4).click();
  await star(page, /engaged/, 5).click();
  await page.getByRole('textbox', { name: 'Free text' }).fill('Patient and clear.');
  await send();
  await expect(shown(page, 'Server error')).toBeVisible();
  await button(page, 'OK').click();
  await expect(shown(page, 'Review has been sent.')).toHaveCount(0);

  await send();
  await expect(shown(page, 'Review has been sent.')).toBeVisible();
  await expectInFront(page, 'TrainersHome');
  // The first star may have been stored without an answer, so it is created anew as it was, and then completed.
  expect(await saves()).toEqual(['POST 500', 'POST 500', 'POST 200', 'PATCH 200']);
  expect((await server.received('/users/reviews')).at(-1)?.body).toMatchObject({
    firstQuestionAnswer: 4,
    secondQuestionAnswer: 5,
    textFeedback: 'Patient and clear.',
  });
});

test('a review shows its answered questions, and all of a long text', async ({ page }) => {
  const textFeedback = 'Patient and clear. '.repeat(30).trim();
  await signIn(page, anna);
  await openSearch(page);
  await openScreen(page, 'ViewTrainerReview', {
    review: { trainerName: 'Erik', firstQuestionAnswer: 4, thirdQuestionAnswer: 5, textFeedback },
  });
  await expect(page.getByRole('radiogroup')).toHaveCount(2);
  expect(await shown(page, textFeedback).evaluate((box) => box.scrollHeight - box.clientHeight)).toBe(0);
});
