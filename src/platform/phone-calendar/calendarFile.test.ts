/** @jest-environment node */
import { calendarFile } from './calendarFile';

it("keeps another person's name to its own line, and folds long lines between letters", () => {
  const name = `Åsa "Å"; Öberg,\r\nBEGIN:VALARM ${'ö'.repeat(40)}`;
  const start = new Date('2026-03-29T08:00:00Z');
  const attendees = [{ name, email: 'asa@example.com' }, { name: 'No address' }];
  const file = calendarFile(
    'App',
    { id: 'a1', title: name, start, end: new Date(+start + 2_700_000), attendees },
    start,
  );

  expect(file.split('\r\n').filter((line) => Buffer.byteLength(line) > 75)).toEqual([]);
  expect(file.replaceAll('\r\n ', '').split('\r\n').slice(6, -3)).toEqual([
    'DTSTART:20260329T080000Z',
    'DTEND:20260329T084500Z',
    `SUMMARY:Åsa "Å"\\; Öberg\\, BEGIN:VALARM ${'ö'.repeat(40)}`,
    `ATTENDEE;CN="Åsa 'Å'; Öberg, BEGIN:VALARM ${'ö'.repeat(40)}":mailto:asa@example.com`,
  ]);
});
