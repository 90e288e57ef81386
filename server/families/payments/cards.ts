/*
 * Lists a rider's cards, starts the setup of a new one and chooses the default. A setup is
 * recorded without a card; once it has a cardId, the default route can find the card through the
 * setup's id.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { hashToken } from '../../database/passwords';
import { paymentMethod } from '../../database/payments/views';
import { providerToken, publishableKey } from '../../hosted/payment-provider/keys';
import { refuse } from '../../http/refusal';
import { signedIn, signedInRider } from '../../http/request';
import type { Services } from '../../services';

const Choice = Type.Object({
  setupIntentId: Type.Optional(Type.String()),
  paymentMethodId: Type.Optional(Type.String()),
});

export const cards =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const cardsOf = (id: string) => database.records.cards.filter(({ riderId }) => riderId === id);

    app.get('/Payment/publishableKey', async () => ({ publishableKey }));

    app.get('/Paymentmethod', async (request) => {
      const { id, name } = signedIn(request);
      return cardsOf(id).map((card) => paymentMethod(card, name));
    });

    app.post('/Paymentmethod/setup', async (request) => {
      const riderId = signedInRider(request).id;
      const id = providerToken('seti');
      const secret = providerToken(`${id}_secret`);
      const key = providerToken('ek_test');
      // Just the hashes are stored. The plain secret and key leave in this answer and cannot be
      // read back from the records.
      const hashes = { secretHash: hashToken(secret), keyHash: hashToken(key) };
      database.records.cardSetups.push({ id, riderId, ...hashes, cardId: null });
      return {
        customerId: `cus_${riderId}`,
        setupIntentId: id,
        setupIntentClientSecret: secret,
        customerEphemeralKeySecret: key,
      };
    });

    app.post('/Paymentmethod/default', { schema: { querystring: Choice } }, async (request) => {
      const { setupIntentId, paymentMethodId } = request.query;
      const own = cardsOf(signedInRider(request).id);
      // A given paymentMethodId wins over the setup. An unknown setup gives undefined and one
      // without a card gives null, and both end in the refusal below.
      const chosen = paymentMethodId ?? database.records.cardSetups.find(({ id }) => id === setupIntentId)?.cardId;
      // Checked against the rider's own cards, and before the loop, which would otherwise clear
      // the default from all of them.
      if (!own.some(({ id }) => id === chosen)) throw refuse(404, 'CARD_NOT_FOUND');
      for (const card of own) card.isDefault = card.id === chosen;
      return {};
    });
  };
