import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { Role } from '../database/people/records';
import { photoAltSizes } from '../database/views';
import { isChatMember } from '../hosted/documentRules';
import { refuse } from '../http/refusal';
import { originOf, signedIn } from '../http/request';
import type { Services } from '../services';

const Notice = Type.Object({
  createdAt: Type.String(),
  messageText: Type.String(),
  recieverId: Type.String(),
  recieverRole: Role,
});

/** Who chats with whom. The messages themselves lie in the document database. */
export const chat =
  ({ database, push }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const companionOf = (chatId: string, ownId: string, origin: string) => {
      if (!isChatMember(chatId, ownId)) throw refuse(403, 'NOT_YOUR_CHAT');
      const other = database.account(chatId.split('_').find((id) => id !== ownId) ?? '');
      if (!other) return null;
      return {
        userId: other.id,
        userRole: other.type,
        name: other.name,
        photoAltSizes: photoAltSizes(other.photo, { origin }),
      };
    };

    app.get('/chat', async (request) => {
      const { id } = signedIn(request);
      return Object.keys(database.records.documents.chats ?? {})
        .filter((chatId) => isChatMember(chatId, id))
        .flatMap((chatId) => {
          const chatCompanion = companionOf(chatId, id, originOf(request));
          return chatCompanion ? [{ chatId, chatCompanion }] : [];
        });
    });

    app.get(
      '/chat/:chatId/companion',
      { schema: { params: Type.Object({ chatId: Type.String() }) } },
      async (request) => {
        const companion = companionOf(request.params.chatId, signedIn(request).id, originOf(request));
        if (!companion) throw refuse(404, 'COMPANION_DOES_NOT_EXIST');
        return { companion };
      },
    );

    app.post('/chat/sendChatNotification', { schema: { body: Notice } }, async (request) => {
      const sender = signedIn(request);
      const { createdAt, messageText, recieverId, recieverRole } = request.body;
      if (recieverRole === sender.type) throw refuse(400, 'CHATS_JOIN_A_TRAINER_AND_A_RIDER');
      const chatId = sender.type === 'Trainer' ? `${sender.id}_${recieverId}` : `${recieverId}_${sender.id}`;
      push.sendToUser(
        { id: recieverId, type: recieverRole },
        { title: sender.name, body: messageText, additionalData: { chatId, messageText, createdAt } },
      );
      return {};
    });
  };
