import { fireEvent, screen } from '@testing-library/react';
import { drawScreen } from '@/components/testWindow';
import { analytics } from '@/platform/analytics';
import { links } from '@/platform/links';
import { createStore } from '@/state/store';
import TovanikClubPartners from './TovanikClubPartners';

jest.mock('@/components/hooks/useCloseScreen', () => ({ useCloseScreen: () => jest.fn() }));

it.each([
  ['digital course.', 'tovanik_club_courses_link_press', 'https://app.tovanik.com/digitalakurser'],
  [/digitalakurser/, 'tovanik_club_courses_offer_link_press', 'https://app.tovanik.com/digitalakurser'],
  [/advantage of the offer/, 'tovanik_club_hovtrygg_offer_link_press', 'https://tovanik.se/klubben/hovtrygg/'],
  [/^08\s465/, 'tovanik_club_foderlotsen_phone_press', 'tel:0846500412'],
])('counts a press on %s, then opens it', (name, event, address) => {
  const happened: string[] = [];
  jest.spyOn(analytics, 'logEvent').mockImplementation((sent) => void happened.push(sent));
  jest.spyOn(links, 'open').mockImplementation(async (opened) => void happened.push(opened));
  drawScreen(<TovanikClubPartners />, createStore());
  fireEvent.click(screen.getByRole('link', { name }));
  expect(happened).toEqual([event, address]);
});
