import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { removeAnalyses } from '../database/analyses/access';
import { isOpen, isPast } from '../database/bookings/status';
import { hashPassword } from '../database/passwords';
import { isUnpaid } from '../database/payments/invoices';
import { applyProfileChanges, ProfileChanges } from '../database/people/profileChanges';
import { userProfile } from '../database/views';
import { readerOf } from '../http/reader';
import { refuse } from '../http/refusal';
import { languageOf, originOf, signedIn } from '../http/request';
import type { Services } from '../services';
import { invoicesOf } from './payments/ownInvoices';
import { emailInUse } from './registration';

const pendingFlags = { upcoming: 'upcomings', requests: 'requests', feedbacks: 'feedbacks' } as const;

/** The signed-in person's own record. */
export const profile =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const { database, files, signIns, signedTokens } = services;

    app.get('/users/me', async (request) => userProfile(database, signedIn(request), readerOf(request)));

    app.put('/users/me', { schema: { body: ProfileChanges } }, async (request) => {
      const account = signedIn(request);
      const { email, password } = request.body;
      if (email !== undefined) {
        const owner = database.accountByEmail(account.type, email);
        if (owner && owner !== account) throw refuse(400, emailInUse[languageOf(request)]);
        account.email = email.trim();
      }
      if (password !== undefined) {
        account.passwordHash = hashPassword(password);
        account.mailedPasswordHash = null;
        signIns.end(account.id, request.session ?? undefined);
      }
      applyProfileChanges(account, request.body, originOf(request));
      return userProfile(database, account, readerOf(request));
    });

    app.delete('/users/me', async (request, reply) => {
      const { id } = signedIn(request);
      if (invoicesOf(database, signedIn(request)).some(isUnpaid)) throw refuse(402, 'UNPAID_INVOICE');
      const { records } = database;
      records.cards = records.cards.filter(({ riderId }) => riderId !== id);
      records.paymentAccounts = records.paymentAccounts.filter(({ trainerId }) => trainerId !== id);
      records.accounts = records.accounts.filter((account) => account.id !== id);
      records.horses = records.horses.filter(({ ownerId }) => ownerId !== id);
      records.timeSlots = records.timeSlots.filter(({ trainerId }) => trainerId !== id);
      for (const booking of records.bookings.filter(isOpen)) {
        if ([booking.trainerId, booking.riderId].includes(id) && !isPast(booking)) booking.status = 'cancelled';
      }
      signIns.end(id);
      const publicFiles = records.materials.filter(({ trainerId }) => trainerId === id);
      records.materials = records.materials.filter(({ trainerId }) => trainerId !== id);
      await removeAnalyses(
        services,
        records.rideAnalyses.filter(({ ownerId }) => ownerId === id),
      );
      await Promise.all(publicFiles.map(({ filePath }) => files.remove(filePath)));
      return reply.code(204).send();
    });

    app.post('/users/start', async (request) => {
      signedIn(request).language = languageOf(request);
      return {};
    });

    app.post('/users/firebase/tokens', async (request) => ({
      customToken: signedTokens.sign('documents', { userId: signedIn(request).id }),
    }));

    app.get('/users/me/pending-activities-v2', async (request) => signedIn(request).pendingActivities);

    app.post(
      '/users/me/pending-activities/view/:list',
      {
        schema: {
          params: Type.Object({
            list: Type.Union([Type.Literal('upcoming'), Type.Literal('requests'), Type.Literal('feedbacks')]),
          }),
        },
      },
      async (request) => {
        signedIn(request).pendingActivities[pendingFlags[request.params.list]] = false;
        return {};
      },
    );
  };
