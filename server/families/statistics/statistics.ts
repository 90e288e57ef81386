import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { addDays, addMonths, daysBetween, localTimeOf } from '../../database/localTime';
import { type TypeFilter, timeOf } from '../../database/statistics/bookedTime';
import { amountsOf, currenciesIn, incomeKinds, incomeOf, ownCurrency } from '../../database/statistics/income';
import { daysFrom, daysOf, monthsFrom, sum, weeksBack } from '../../database/statistics/periods';
import { signedInTrainer, timeZoneOf } from '../../http/request';
import { Day, oneOf } from '../../http/schemas';
import type { Services } from '../../services';
import { ownStudent } from '../bookings/access';

const TypeQuery = Type.Object({
  trainingType: Type.Optional(oneOf('', 'traditional_training', 'training', 'feedback')),
});
const DaysPath = Type.Object({ from: Day, to: Day });
const PeriodPath = Type.Object({ period: oneOf('week', 'two_weeks', 'month', 'year') });
const StudentQuery = Type.Object({ riderId: Type.Optional(Type.String()) });

const averagedWeeks = 4;
const quarters = [0, 3, 6, 9].map((first) => [first + 1, first + 2, first + 3]);

const todayOf = (request: FastifyRequest) => localTimeOf(Date.now(), timeZoneOf(request)).day;

/** A trainer's booked time and income, worked out from the bookings and invoices at each call. */
export const statistics =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const time = (request: FastifyRequest, type: TypeFilter = '') =>
      timeOf(database, signedInTrainer(request).id, type, timeZoneOf(request));

    app.get('/statistics/activities/monthly', async (request) => {
      const { booked } = time(request);
      return {
        totalCurrentMonth: booked(daysOf('month', todayOf(request))),
        totalPreviousMonth: booked(daysOf('month', todayOf(request), 1)),
      };
    });

    for (const path of ['/statistics/activities/weekly', '/statistics/activities/weekly/']) {
      app.get(path, { schema: { querystring: TypeQuery } }, async (request) => {
        const { trainingType } = request.query;
        const { booked } = time(request, trainingType);
        const today = todayOf(request);
        const weeks = weeksBack(today, daysOf('week', today, averagedWeeks - 1).from).map((week) =>
          week.map((date) => ({ date, bookedHours: booked(daysFrom(date, 1)) })),
        );
        const average = sum(weeks.flat().map(({ bookedHours }) => bookedHours)) / averagedWeeks;
        return {
          averagePerWeek: trainingType === 'feedback' ? average : Math.round(average),
          // The dashboard names no type and draws the last week of the list; the analytics open on the first.
          dailyStatistics: trainingType === undefined ? weeks.slice(0, 1) : weeks,
        };
      });
    }

    app.get(
      '/statistics/activities/weekly/:from/:to',
      { schema: { params: DaysPath, querystring: TypeQuery } },
      async (request) => {
        const { from, to } = request.params;
        const count = time(request, request.query.trainingType);
        const days = { from, until: addDays(to, 1) };
        const [booked, available] = [count.booked(days), count.available(days)];
        return {
          booked,
          available,
          total: booked + available,
          totalLastWeek: count.booked(daysFrom(addDays(from, -7), 7)),
        };
      },
    );

    app.get('/statistics/income/monthly', async (request) => {
      const trainer = signedInTrainer(request);
      const during = incomeOf(database, trainer, timeZoneOf(request));
      const current = during(daysOf('month', todayOf(request)));
      const previous = during(daysOf('month', todayOf(request), 1));
      const currencies = currenciesIn([{ currency: ownCurrency(trainer) }, ...current, ...previous], trainer);
      return { totalCurrentMonth: amountsOf(current, currencies), totalPreviousMonth: amountsOf(previous, currencies) };
    });

    for (const path of ['/statistics/income/:period', '/statistics/income/:period/']) {
      app.get(path, { schema: { params: PeriodPath } }, async (request) => {
        const { period } = request.params;
        const trainer = signedInTrainer(request);
        const during = incomeOf(database, trainer, timeZoneOf(request));
        const today = todayOf(request);
        const days = daysOf(period, today);
        const earnings = during(days);
        const currencies = currenciesIn(earnings, trainer);

        const isYear = period === 'year';
        const slides = isYear
          ? quarters.map((months) =>
              months.map((unit) => ({ unit, of: monthsFrom(addMonths(days.from, unit - 1), 1) })),
            )
          : weeksBack(today, days.from).map((week) => week.map((unit) => ({ unit, of: daysFrom(unit, 1) })));
        const unitsSoFar = isYear ? Number(today.slice(5, 7)) : daysBetween(days.from, today) + 1;
        return {
          average: amountsOf(earnings, currencies, unitsSoFar),
          incomeStatistics: slides.map((slide) =>
            slide.map(({ unit, of }) => ({ aggregationUnitValue: unit, income: amountsOf(during(of), currencies) })),
          ),
        };
      });
    }

    app.get(
      '/statistics/income/:period/training-summary',
      { schema: { params: PeriodPath, querystring: StudentQuery } },
      async (request) => {
        const { riderId } = request.query;
        const trainer = signedInTrainer(request);
        const student = riderId ? ownStudent(database, trainer, riderId) : undefined;
        const during = incomeOf(database, trainer, timeZoneOf(request), student?.id);
        const current = during(daysOf(request.params.period, todayOf(request)));
        const previous = during(daysOf(request.params.period, todayOf(request), 1));
        const currencies = currenciesIn([...current, ...previous], trainer);
        const byKind = incomeKinds.map((kind) => {
          const ofKind = current.filter((earning) => earning.kind === kind);
          return [kind, amountsOf(ofKind, currencies)];
        });
        return {
          total: amountsOf(current, currencies),
          totalPrevious: amountsOf(previous, currencies),
          ...Object.fromEntries(byKind),
        };
      },
    );
  };
