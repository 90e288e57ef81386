/*
 * Puts mistyped and acceptable addresses through `findEmailCorrection`, the first table expecting
 * an offer and the second null.
 */
import { findEmailCorrection } from './findEmailCorrection';

// Letter case counts as a difference: `Gmail` is one replacement away from `gmail` and is
// corrected, while `GMAIL` in the table below is five away and left alone.
it.each([
  ['gmial.com', 'gmail.com'],
  ['gmail.con', 'gmail.com'],
  ['gmai.cm', 'gmail.com'],
  ['hotmai.se', 'hotmail.se'],
  ['yahoo.co', 'yahoo.com'],
  ['gmail.co.uj', 'gmail.co.uk'],
  ['icloud.com.', 'icloud.com'],
  ['we.de', 'me.de'],
  ['gmx.de', 'me.de'],
  ['mail.example.com', 'gmail.example.com'],
  ['Gmail.com', 'gmail.com'],
  ['b@gmail.com', 'gmail.com'],
])('offers for %s the domain %s', (written, domain) => {
  expect(findEmailCorrection(`anna@${written}`)).toEqual({ userName: 'anna', domain, email: `anna@${domain}` });
});

it.each([
  'anna@GMAIL.COM',
  'anna@hotmail.se',
  'anna@gmail.co.uk',
  'anna@company.org',
  'anna@live.nu',
  'anna.gmial.com',
  '@gmial.com',
  'anna@',
  'anna@gmial',
  'anna@.com',
  'anna@gmial.',
  '',
])('offers nothing for "%s"', (email) => {
  expect(findEmailCorrection(email)).toBeNull();
});
