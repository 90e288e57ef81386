import type { InjectOptions } from 'fastify';
import { friendSignIn } from '../../database/accounts';
import { TestServer } from '../../testServer';

export const events = '/trainingDiary/event';

/** One person's calls, from a phone in Stockholm. */
function inStockholm(call: Awaited<ReturnType<TestServer['rider']>>) {
  const ask = (method: InjectOptions['method'], url: string, body?: object) =>
    call(method, url, body, { 'x-time-zone': 'Europe/Stockholm' });
  const calendar = async (horseId: string, from: string, to: string): Promise<Record<string, string>[]> =>
    (await ask('GET', `/trainingDiary/calendar/${from}/${to}?timeZone=Europe%2FStockholm&h=${horseId}`)).json().events;
  return { ask, calendar, read: async (id: unknown) => (await ask('GET', `${events}/v2/${id}`)).json() };
}

export async function startDiary() {
  const server = await TestServer.start();
  return { server, anna: inStockholm(await server.rider()), lisa: inStockholm(await server.as(friendSignIn)) };
}

export type Diary = Awaited<ReturnType<typeof startDiary>>;
