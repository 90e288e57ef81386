import { createServer } from '../../createServer';
import { friendSignIn, riderSignIn, trainerSignIn } from '../../database/accounts';
import { trainerId } from '../../database/seedIds';
import { createServices } from '../../services';
import { TestServer } from '../../testServer';

export type Caller = Awaited<ReturnType<TestServer['as']>>;
export type Entry = {
  id: string;
  timeSlotId?: string;
  date: string;
  startTime: string;
  slotDuration: number;
  slotStatus: string;
};
type Day = { date: string; events: Entry[]; deadlines: object[]; markingTypes: string[] };

export const stockholm = 'timeZoneName=Europe/Stockholm';

/** Far from the seed. Summer time begins on Sunday 31 March 2041. */
export const monday = '2041-03-18';

export const slotOn = (day: string, from: string, to: string, more: object = {}) => ({
  trainerId,
  date: `${day}T${from}:00Z`,
  startTimeAvailable: from,
  endTimeAvailable: to,
  startTimeUnavailable: null,
  endTimeUnavailable: null,
  trainingTypes: ['traditional_training', 'training'],
  location: 'The arena',
  available: true,
  parentId: null,
  trainerTimeZoneName: 'Europe/Stockholm',
  participantType: 'individual',
  maxParticipant: 1,
  ...more,
});

export const mondays = (reps: number) => ({
  enabled: true,
  timeInterval: 'REPEAT_WEEKLY',
  recurrency: 'SEVERAL_TIMES',
  interval: 1,
  reps,
  weekDays: ['MONDAY'],
});

export const book = (rider: Caller, date: string, more: object = {}) =>
  rider('POST', '/activities', {
    trainerId,
    date,
    type: 'traditional_training',
    duration: 45,
    riderMessage: '',
    location: '',
    isGroupTraining: false,
    isTimeSlotExists: true,
    horseId: null,
    ...more,
  });

export const inBrief = ({ date, startTime, slotDuration, slotStatus }: Entry) =>
  `${date.slice(5)} ${startTime.slice(0, 5)} ${slotDuration} ${slotStatus}`;

export async function startStable() {
  const options = {
    dataFolder: null,
    startFresh: false,
    withTestControls: false,
    webAppFolder: null,
    report: () => {},
  };
  const services = createServices(options);
  const server = new TestServer(await createServer(options, services));
  const [anna, lisa, erik] = [
    await server.as(riderSignIn),
    await server.as(friendSignIn),
    await server.as(trainerSignIn),
  ];
  const days = async (zone = stockholm): Promise<Day[]> =>
    (await erik('GET', `/Calendar/trainer/2041-01-01/2041-12-31?${zone}`)).json().days;
  const entries = async (zone = stockholm) => (await days(zone)).flatMap(({ events }) => events);
  return {
    server,
    services,
    anna,
    lisa,
    erik,
    days,
    entries,
    calendar: async (zone = stockholm) => (await entries(zone)).map(inBrief),
    addSlot: (timeSlot: object, repeaterSettings: object = { enabled: false }, mode = 'conflict_validation') =>
      erik('POST', `/TimeSlots/${mode}`, { timeSlot, repeaterSettings }),
  };
}

export type Stable = Awaited<ReturnType<typeof startStable>>;
