import type { FastifyInstance } from 'fastify';
import { noticeOf, obtainEarned } from '../database/achievements/obtained';
import { originOf } from '../http/request';
import type { Services } from '../services';

/** After every call, for lessons and analyses end by themselves, without a call of their own. */
export function awardAchievements(api: FastifyInstance, { database, push }: Services): void {
  api.addHook('onResponse', async (request) => {
    const { account } = request;
    if (!account) return;
    for (const achievement of obtainEarned(database, account)) {
      push.sendToUser(account, noticeOf(achievement, account.language, originOf(request)));
    }
  });
}
