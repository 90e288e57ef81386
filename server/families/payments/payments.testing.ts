/*
 * Gives the payment tests a running server, two signed-in callers and short ways to read mails and
 * invoices or act as the provider's pages. Calling it registers the hooks that start and close the
 * server.
 */
import { publishableKey } from '../../hosted/payment-provider/keys';
import { TestServer } from '../../testServer';

export type Caller = Awaited<ReturnType<TestServer['as']>>;
type Mail = { to: string; subject: string; text: string };

/** A fresh server for each test of the file. */
export function paymentServer() {
  // Empty until the first hook has run, whatever the type says.
  const world = {} as { server: TestServer; anna: Caller; erik: Caller };
  beforeEach(async () => {
    world.server = await TestServer.start();
    world.anna = await world.server.rider();
    world.erik = await world.server.trainer();
  });
  afterEach(() => world.server.app.close());

  // Extends the same object that the hooks fill. A copy made here would never receive the server
  // or the callers.
  return Object.assign(world, {
    mails: async (): Promise<Mail[]> => (await world.server.app.inject('/test-controls/mails')).json(),
    invoice: async (id: string) => (await world.erik('GET', `/PaymentInvoiceV2/${id}`)).json().invoice,
    /** As the browser's card sheet and bank page do. */
    provider: (path: string, body: object) =>
      world.server.app.inject({
        method: 'POST',
        url: `/hosted/payments/${path}`,
        payload: { publishableKey, ...body },
      }),
  });
}

export const refusalOf = (answer: Awaited<ReturnType<Caller>>) => [answer.statusCode, answer.json().error];
