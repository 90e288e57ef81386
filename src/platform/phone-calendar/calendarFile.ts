import type { CalendarEvent } from './contract';

const MOST_BYTES_IN_LINE = 75;

const utc = (moment: Date) => moment.toISOString().replace(/[-:]|\.\d+/g, '');

// Names are other people's input: a line break in one would add whatever they like to the file.
const oneLine = (text: string) => text.replace(/\p{Cc}+/gu, ' ');
const value = (text: string) => oneLine(text).replace(/[\\;,]/g, '\\$&');
const parameter = (text: string) => `"${oneLine(text).replaceAll('"', "'")}"`;

const fold = (line: string) => {
  const encoder = new TextEncoder();
  let folded = '';
  let bytes = 0;
  for (const letter of line) {
    const { length } = encoder.encode(letter);
    if (bytes + length > MOST_BYTES_IN_LINE) {
      folded += '\r\n ';
      bytes = 1;
    }
    folded += letter;
    bytes += length;
  }
  return `${folded}\r\n`;
};

/** One event in the iCalendar format (RFC 5545). Saved twice it stays one, by its id. */
export const calendarFile = (maker: string, { id, title, start, end, attendees }: CalendarEvent, now: Date) =>
  [
    'BEGIN:VCALENDAR',
    'VERSION:2.0',
    `PRODID:-//${maker}//${maker}//EN`,
    'BEGIN:VEVENT',
    `UID:${value(id)}@${maker.toLowerCase()}`,
    `DTSTAMP:${utc(now)}`,
    `DTSTART:${utc(start)}`,
    ...(end > start ? [`DTEND:${utc(end)}`] : []),
    `SUMMARY:${value(title)}`,
    ...attendees.flatMap(({ name, email }) => (email ? `ATTENDEE;CN=${parameter(name)}:mailto:${oneLine(email)}` : [])),
    'END:VEVENT',
    'END:VCALENDAR',
  ]
    .map(fold)
    .join('');
