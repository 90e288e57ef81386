/*
 * Tells the other side of a booking what has happened to it. The table gives each event a flag and
 * its texts by language; notify takes the row, works out the receivers from the bookings, raises
 * the flag on each account and sends a push in that account's language. The sender is needed both
 * to find the counterpart and to open the sentence.
 */
import type { Booking } from '../../database/bookings/records';
import type { Account, Language } from '../../database/people/records';
import type { Services } from '../../services';
import { counterpartIn } from './access';

/**
 * Extending the Record over Language means that a new language does not compile until each notice
 * has its texts. The second text follows the sender's name, so it starts with the verb.
 */
interface Notice extends Record<Language, [title: string, afterTheName: string]> {
  /** The list that gets a dot. */
  flag: keyof Account['pendingActivities'];
}

/** The app knows a new request and a new proposal by these very titles. */
const notices = {
  requested: {
    flag: 'requests',
    en: ['New booking request', 'has sent you a booking request.'],
    sv: ['Ny bokningsförfrågan', 'har skickat en bokningsförfrågan till dig.'],
  },
  proposed: {
    flag: 'requests',
    en: ['New booking proposal', 'has sent you a booking proposal.'],
    sv: ['Ny bokningsförslag', 'har skickat ett bokningsförslag till dig.'],
  },
  booked: {
    flag: 'upcomings',
    en: ['New booking', 'has booked a training with you.'],
    sv: ['Ny bokning', 'har bokat in en träning med dig.'],
  },
  accepted: {
    flag: 'upcomings',
    en: ['Booking accepted', 'has accepted your booking.'],
    sv: ['Bokningen är bekräftad', 'har bekräftat er bokning.'],
  },
  declined: {
    flag: 'upcomings',
    en: ['Booking declined', 'has declined your booking.'],
    sv: ['Bokningen är avböjd', 'har tackat nej till er bokning.'],
  },
  cancelled: {
    flag: 'upcomings',
    en: ['Booking cancelled', 'has cancelled your booking.'],
    sv: ['Bokningen är avbokad', 'har avbokat er bokning.'],
  },
  changed: {
    flag: 'upcomings',
    en: ['Booking changed', 'has changed your booking.'],
    sv: ['Bokningen är ändrad', 'har ändrat er bokning.'],
  },
  feedbackGiven: {
    flag: 'feedbacks',
    en: ['New feedback', 'has sent you feedback.'],
    sv: ['Ny feedback', 'har skickat feedback till dig.'],
  },
} satisfies Record<string, Notice>;

/** One dot and one push for each person on the other side of the bookings. */
export function notify(
  { database, push }: Services,
  sender: Account,
  what: keyof typeof notices,
  bookings: Booking[],
): void {
  const notice = notices[what];
  // The Set joins repeated receivers: a series of ten dates for two riders is twenty bookings, but
  // two pushes.
  for (const id of new Set(bookings.map((booking) => counterpartIn(booking, sender)))) {
    const receiver = database.account(id);
    // An id without an account is passed over, and the remaining receivers are still told.
    if (!receiver) continue;
    receiver.pendingActivities = { ...receiver.pendingActivities, [notice.flag]: true };
    const [title, afterTheName] = notice[receiver.language];
    // Nothing is awaited, so the request does not wait for the push.
    push.sendToUser(receiver, {
      title,
      body: `${sender.name} ${afterTheName}`,
      additionalData: { deepLink: 'tovanik://myactivities' },
    });
  }
}
