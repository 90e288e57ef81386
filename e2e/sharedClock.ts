import type { Page } from '@playwright/test';

const RealDate = Date;

/** One running clock for the phones and for the server, which lives in this process. */
export const sharedClock = {
  async set(moment: string, ...phones: Page[]) {
    const ahead = RealDate.parse(moment) - RealDate.now();
    const now = () => RealDate.now() + ahead;
    globalThis.Date = new Proxy(RealDate, {
      construct: (date, given) => Reflect.construct(date, given.length > 0 ? given : [now()]),
      get: (date, name) => (name === 'now' ? now : Reflect.get(date, name)),
    });
    await Promise.all(phones.map((phone) => phone.clock.setSystemTime(now())));
  },

  release() {
    globalThis.Date = RealDate;
  },
};
