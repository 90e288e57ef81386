import { trainerId } from '../database/seedIds';
import { TestServer } from '../testServer';

let server: TestServer;
beforeEach(async () => {
  server = await TestServer.start();
});
afterEach(() => server.app.close());

it("stores an editor's texts as numbers and records, and ignores what is no field of a profile", async () => {
  const trainer = await server.trainer();
  const dateOfBirth = '1990-03-04T23:30:00.000Z';
  const sent = { competences: ['3'], price45Min: '450', vatPercentage: '', dateOfBirth };
  const ignored = { priceTitle: '', price: null, age: '', materials: { files: [] } };
  const stored = (await trainer('PUT', '/users/me', { ...sent, ...ignored })).json();
  expect(stored).toMatchObject({ competences: [{ id: 3 }], price45Min: 450, vatPercentage: 0, dateOfBirth });
  expect(Object.keys(ignored).filter((name) => name in stored)).toEqual([]);
});

it('refuses what no profile can hold', async () => {
  const trainer = await server.trainer();
  for (const changes of [{ price45Min: -5 }, { name: '  ' }, { dateOfBirth: 'soon' }, { competences: ['x'] }]) {
    expect([changes, (await trainer('PUT', '/users/me', changes)).statusCode]).toEqual([changes, 400]);
  }
});

it('keeps an account with an unpaid invoice; a deleted one takes its tokens and public files along', async () => {
  const trainer = await server.trainer();
  const announced = { fileName: 'plan.pdf', contentType: 'application/pdf', fileSize: 4 };
  const { uploadUrl, materialId } = (await trainer('POST', '/users/me/materials', announced)).json();
  await server.app.inject({
    method: 'PUT',
    url: new URL(uploadUrl).pathname,
    payload: 'plan',
    headers: { 'content-type': 'application/pdf' },
  });
  await trainer('POST', `/users/me/materials/${materialId}/uploaded`);
  const { materials } = (await trainer('GET', `/users/trainer/${trainerId}/materials`)).json();
  const readFile = async () => (await server.app.inject(new URL(materials.at(-1).fileUrl).pathname)).statusCode;

  expect((await trainer('DELETE', '/users/me')).statusCode).toBe(402);
  expect(await readFile()).toBe(200);

  const { invoices } = (await trainer('GET', '/PaymentInvoiceV2/list?filter=NotPaid')).json();
  for (const { id } of invoices) await trainer('POST', `/PaymentInvoiceV2/${id}/mark_as_paid`);
  await trainer('DELETE', '/users/me');
  expect((await trainer('GET', '/users/me')).statusCode).toBe(401);
  expect(await readFile()).toBe(404);
});
