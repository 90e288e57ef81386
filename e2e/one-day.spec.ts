import type { Locator, Page } from '@playwright/test';
import { friendSignIn } from '../server/database/accounts';
import { message, sendMessage } from './chatSteps';
import { addHorse, chooseType, saveNewEvent, searchToInvite, startNewEvent } from './diarySteps';
import { expect as hastily, test } from './journey';
import { joinAsTrainer, playing, withFakeDevices } from './lessonSteps';
import { expectNotice } from './profileSteps';
import { register, signUp } from './registrationSteps';
import { quitButton, startRide } from './rideSteps';
import { sharedClock } from './sharedClock';
import {
  button,
  erik,
  expectInFront,
  expectSignedOut,
  expectTabs,
  fillIn,
  goBack,
  horse,
  openApp,
  press,
  shown,
  trySignIn,
} from './steps';

/** A Wednesday, on which Erik is free from 9:45. */
const at = (time: string) => `2031-06-11T${time}:00+02:00`;

test.use({ ...withFakeDevices, actionTimeout: 60_000 });
test.afterEach(() => sharedClock.release());

// Three pages share the machine, and two of them encode video.
const expect = hastily.configure({ timeout: 40_000 });

/** By a part of the name: a dot that tells of news adds to it. */
const tabWith = (page: Page, name: string) => page.getByRole('tab', { name });

const expectAchievement = async (page: Page, heading: string) => {
  const popup = page.getByRole('dialog').filter({ hasText: 'Congratulations!' });
  await expect(popup.getByRole('heading')).toHaveText(heading);
  await popup.getByRole('button', { name: 'Not now' }).click();
  await expect(popup).toHaveCount(0);
};

/** The innermost part of the trainer's list that holds both her name and the button is her card. */
const onMoasCard = (page: Page, name: string | RegExp) =>
  page
    .locator('div', { has: button(page, 'Rider: Moa Ek') })
    .filter({ has: button(page, name) })
    .last()
    .getByRole('button', { name, exact: true });

/** This month's, as the dashboard tells them. */
const totalsOf = async (page: Page) => {
  const [time, income] = await Promise.all(
    [/^Total June \d+h/, /^Total June [\d.]+ kr/].map((name) => button(page, name).innerText()),
  );
  const [, hours, minutes = 0] = /(\d+)h(?:\s(\d+)min)?/.exec(time ?? '') ?? [];
  return { minutes: Number(hours) * 60 + Number(minutes), kronor: Number(/([\d.]+)\skr/.exec(income ?? '')?.[1]) };
};

test('one day of a new rider and her trainer', async ({ page: moa, browser, server }) => {
  test.setTimeout(480_000);
  const trainer = await browser.newPage();
  const uncaught: Error[] = [];
  trainer.on('pageerror', (error) => uncaught.push(error));
  const setTime = (time: string) => sharedClock.set(at(time), moa, trainer);
  await setTime('06:30');
  // Makes the seed anew, for this day.
  await server.control('POST', 'reset');
  await server.control('PATCH', 'settings', { analysisSeconds: 1 });
  await Promise.all([openApp(moa), openApp(trainer)]);

  const morning = await test.step('Erik signs in and looks at his month', async () => {
    await trySignIn(trainer, erik);
    await press(trainer, 'OK');
    await tabWith(trainer, 'Kesmora').click();
    const totals = await totalsOf(trainer);
    await tabWith(trainer, 'Home').click();
    return totals;
  });

  await test.step('Moa registers', async () => {
    await register(moa, "I'm a rider");
    await fillIn(moa, { Name: 'Moa Ek', Email: 'moa.ek@example.com', Password: 'first-ride' });
    await moa.getByRole('checkbox').first().click();
    await signUp(moa);
    await press(moa, 'OK');
    await press(moa, 'Skip for now, try later');
    await expect(shown(moa, 'Hi Moa,')).toBeVisible();
    await press(moa, 'Close');
    await expectNotice(moa, 'Quit onboarding');
    await expectTabs(moa);
  });

  await test.step('she adds her horse and shares it with him', async () => {
    await tabWith(moa, 'My diary').click();
    await addHorse(moa);
    await moa.getByRole('textbox', { name: 'Name', exact: true }).fill('Dimma');
    await press(moa, 'Save');
    await press(moa, 'Skip');
    await expect(horse(moa, 'Dimma')).toBeChecked();
    await press(moa, 'Share horse');
    await searchToInvite(moa, 'Erik');
    await press(moa, /^Erik Lundgren/);
    await press(moa, 'Save');
    await expectInFront(moa, 'TrainingDiaryHome');
  });

  await test.step('she plans a training and logs one', async () => {
    await startNewEvent(moa, 'Plan');
    await chooseType(moa, 'Dressage');
    await saveNewEvent(moa, 'Plan');
    await expect(button(moa, /Dressage/)).toBeVisible();
    await startNewEvent(moa, 'Log');
    await chooseType(moa, 'Groundwork');
    await press(moa, 'Log');
    // The receipt and the rosette come together, either on top.
    const notices = moa.getByText(/^(Activity saved\.|You logged your first training!)$/);
    for (const count of [2, 1]) {
      await expect(notices).toHaveCount(count);
      await goBack(moa);
    }
    await expect(notices).toHaveCount(0);
    await expect(button(moa, /Groundwork/)).toBeVisible();
  });

  await test.step('she rides out, and he follows her', async () => {
    const north = (steps: number) => ({ latitude: 59.8 + steps / 1000, longitude: 17.6, speed: 3, heading: 0 });
    await startRide(moa, north(0));
    await press(trainer, /^Follow Moa .* now$/);
    await expect(moa.getByRole('listitem')).toHaveText(['Erik']);
    for (const steps of [1, 2]) {
      await moa.clock.fastForward(4000);
      await moa.evaluate((position) => window.tovanikDriver?.moveTo(position), north(steps));
    }
    await expect(shown(trainer, 'riding Dimma')).toBeVisible();
    await expect(shown(moa, '222.39 m')).toBeVisible();
    await quitButton(moa).click();
    await expectNotice(trainer, 'Do you want to close?');
    await expect(button(moa, 'See map overview')).toBeVisible();
    await press(trainer, 'Skip');
    await goBack(moa);
    await expectInFront(moa, 'TrainingDiaryHome');
  });

  await test.step('she has the ride analysed and reads the result', async () => {
    await tabWith(moa, 'TraskTools').click();
    await moa.getByRole('group', { name: 'Korvane Analytics' }).getByRole('button', { name: 'Analyse Now!' }).click();
    await press(moa, 'Got it!');
    await press(moa, 'Upload video');
    const chooser = moa.waitForEvent('filechooser');
    await press(moa, 'Trot');
    await (await chooser).setFiles(`${__dirname}/../server/assets/clips/ride.mp4`);
    await expectAchievement(moa, 'On camera');
    await press(moa, /^Trot \d{4}/);
    await expect(shown(moa, /^You: -?\d+°$/).first()).toBeVisible();
    await goBack(moa);
  });

  await test.step('she finds him and books an hour', async () => {
    await tabWith(moa, 'Search trainer').click();
    await moa.getByRole('textbox').first().fill('Erik');
    await moa.keyboard.press('Enter');
    await expect(shown(moa, 'Search results')).toBeVisible();
    await press(moa, 'Erik Lundgren');
    await press(moa, 'Digital');
    await press(moa, '60 min');
    await press(moa, /^09:45, /);
    await fillIn(moa, { Phone: '+46701234567' });
    await press(moa, 'CONFIRM');
    await expectNotice(moa, 'Thanks! Your message has been sent!');
    await expectInFront(moa, 'ActivityHome');
  });

  await test.step('he accepts', async () => {
    await expectNotice(trainer, 'Moa Ek has sent you a booking request.');
    await tabWith(trainer, 'Activities').click();
    await tabWith(trainer, 'Requests').click();
    await onMoasCard(trainer, /^accept$/i).click();
    await trainer.getByRole('dialog').getByRole('textbox').fill('Welcome!');
    await press(trainer, 'OK');
    await expectNotice(trainer, 'You accepted the request!');
    await press(trainer, 'Not now');
    await tabWith(moa, 'Proposals').click();
    await tabWith(moa, 'Upcoming').click();
    await expect(shown(moa, 'Welcome!')).toBeVisible();
  });

  await test.step('they chat', async () => {
    await tabWith(trainer, 'Upcoming').click();
    await onMoasCard(trainer, 'Chat').click();
    await press(moa, 'Chat');
    await sendMessage(moa, 'Dimma is saddled.');
    await expect(message(trainer, 'Dimma is saddled.')).toBeVisible();
    await sendMessage(trainer, 'See you in the arena.');
    await expect(message(moa, 'See you in the arena.')).toBeVisible();
    await Promise.all([press(moa, 'Back'), press(trainer, 'Back')]);
  });

  await test.step('they hold the lesson', async () => {
    await setTime('09:45');
    await press(moa, 'Start');
    await press(moa, /^Video & audio/);
    await press(moa, 'JOIN SESSION');
    await expectInFront(moa, 'TrainingPublish');
    const accepted = await server.received('/activities/bulk/accept', 'POST');
    const [bookingId] = accepted.flatMap(({ body }) => (body as { activitiesIds: string[] }).activitiesIds);
    const arena = await joinAsTrainer(browser, server, erik, `lesson-${bookingId}`);
    await expect.poll(() => playing(arena, 'video')).toBe(1);
    await expect.poll(() => playing(moa, 'audio')).toBe(1);
    await arena.close();
    await press(moa, 'Pause');
    await press(moa, 'End session');
    await moa.getByRole('radio', { name: '5 / 5' }).click();
    await press(moa, 'Submit');
    const offer = moa.getByRole('dialog').filter({ hasText: 'June 18 from 09:45 - 10:45' });
    await offer.getByRole('button', { name: 'Cancel' }).click();
    await expect(offer).toHaveCount(0);
  });

  await test.step('he writes the invoice', async () => {
    await onMoasCard(trainer, /^create invoice$/i).click();
    await expect(trainer.getByRole('textbox', { name: 'Price', exact: true })).toHaveValue(/^\d+$/);
    await trainer.getByRole('textbox', { name: 'Price', exact: true }).fill('700');
    await press(trainer, 'Send');
    await expectNotice(trainer, 'Once your invoice is created you can´t undo it.');
    await expectNotice(trainer, 'Invoice created successfully');
  });

  await test.step('she pays with 3-D Secure', async () => {
    await tabWith(moa, 'Home').click();
    await press(moa, 'Profile');
    await press(moa, 'Payments');
    await press(moa, 'Add card');
    await press(moa, /^Needs 3-D Secure/);
    await press(moa, 'Save card');
    await expectNotice(moa, 'Your payment method is successfully set up');
    await press(moa, /From: Erik.* Waiting/);
    await press(moa, 'PAY NOW');
    await expectNotice(moa, 'Your invoice will be paid now.');
    await press(moa, 'Approve');
    await expect(button(moa, /From: .* Done/)).toBeVisible();
  });

  await test.step('his dashboard shows the hour and the income', async () => {
    await tabWith(trainer, 'Kesmora').click();
    await expect(button(trainer, 'Moa Ek 09:45 - 10:45 Done')).toBeVisible();
    await expect.poll(() => totalsOf(trainer)).toEqual({ minutes: morning.minutes + 60, kronor: morning.kronor + 700 });
    await trainer.close();
    expect(uncaught).toEqual([]);
  });

  await test.step('her feed shows what she has achieved', async () => {
    await press(moa, 'Back');
    await expect(button(moa, 'Log out')).toBeVisible();
    await sharedClock.set(at('12:00'), moa);
    await expectAchievement(moa, 'First lesson');
    await press(moa, 'Back');
    await expect(moa.getByTestId('feed')).toContainText(/Total:\s*1 h.*1 Completed.*Unlocked:\s*3/);
  });

  await test.step('she signs out, and the next person on her phone sees nothing of hers', async () => {
    await press(moa, 'Profile');
    await press(moa, 'Log out');
    await expectSignedOut(moa);

    const lisa = moa;
    const expectOnlyHerOwn = async (own: Locator) => {
      await expect(own).toBeVisible();
      await expect(lisa.locator('body')).not.toContainText(/Moa|moa\.ek|Dimma|Welcome!|3220|700 SEK/);
    };
    await trySignIn(lisa, friendSignIn);
    await expectOnlyHerOwn(lisa.getByRole('group', { name: 'Max' }));
    await tabWith(lisa, 'My diary').click();
    await expectOnlyHerOwn(horse(lisa, 'Max'));
    await tabWith(lisa, 'Activities').click();
    await expectOnlyHerOwn(shown(lisa, '18:00'));
    await tabWith(lisa, 'TraskTools').click();
    await button(lisa, 'My Analytics').first().click();
    await expectOnlyHerOwn(shown(lisa, 'Analyses that can be viewed have not been added yet.'));
    await tabWith(lisa, 'Home').click();
    await press(lisa, 'Chat');
    await expectOnlyHerOwn(shown(lisa, 'You have no active chats'));
    await press(lisa, 'Back');
    await press(lisa, 'You have an unpaid invoice.');
    await expectOnlyHerOwn(button(lisa, /Waiting 1 800 SEK$/));
  });
});
