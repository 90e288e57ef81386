import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { byDate, isLesson } from '../../database/bookings/status';
import type { Account } from '../../database/people/records';
import { addressOf, type Reader } from '../../database/views';
import { readerOf } from '../../http/reader';
import { refuse } from '../../http/refusal';
import { signedInTrainer } from '../../http/request';
import type { Services } from '../../services';
import { bookingsOf } from './access';

function ageOf(dateOfBirth: string): number {
  const today = new Date().toISOString();
  const hadBirthday = today.slice(5, 10) >= dateOfBirth.slice(5, 10);
  return Number(today.slice(0, 4)) - Number(dateOfBirth.slice(0, 4)) - (hadBirthday ? 0 : 1);
}

/** A trainer's students are the riders with whom they have a booking. */
export const students =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const studentsOf = (trainer: Account, reader: Reader) => {
      const bookings = bookingsOf(database, trainer).sort(byDate);
      const riders = [...new Set(bookings.map(({ riderId }) => riderId))].flatMap((id) => database.account(id) ?? []);
      return riders.map(({ id, name, phone, email, address, country, city, zipCode, ...rider }) => {
        const own = bookings.filter(({ riderId }) => riderId === id);
        const next = own.find((booking) => booking.status === 'accepted' && isLesson(booking));
        return {
          id,
          name,
          photo: addressOf(rider.photo?.path ?? null, reader),
          headerPhoto: addressOf(rider.headerPhoto, reader),
          phone,
          email,
          studentStartDate: own[0]?.date,
          address,
          country,
          city,
          zipCode,
          age: rider.dateOfBirth ? ageOf(rider.dateOfBirth) : null,
          nextSession: next && { date: next.date, type: next.type },
        };
      });
    };

    app.get('/users/me/students-with-next-session/', async (request) =>
      studentsOf(signedInTrainer(request), readerOf(request)),
    );

    app.get('/users/me/students/:id', { schema: { params: Type.Object({ id: Type.String() }) } }, async (request) => {
      const student = studentsOf(signedInTrainer(request), readerOf(request)).find(
        ({ id }) => id === request.params.id,
      );
      if (!student) throw refuse(404, 'STUDENT_DOES_NOT_EXIST');
      return student;
    });
  };
