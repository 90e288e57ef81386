/*
 * Tests the log from two sides: what is masked in a line, and how events travel to the server. The
 * masking tests call `redact` and `redactText` directly. The remote tests load a new copy of the
 * log module each time, connect it to mocked server functions and move fake timers forward to see
 * which batches are posted. Together they fix the rules for levels, batching, retries, the size
 * limit and the data kept from a failed request.
 */
import type { ApiFailure } from '@/core/api/types';
import type { LogConnection, LogEvent } from '@/core/log';

/**
 * A type only, so it loads nothing; the tests get the module itself at run time.
 */
type Log = typeof import('@/core/log');

describe('what a log line tells', () => {
  const { redact, redactText } = jest.requireActual<Log>('@/core/log');

  // Each row pairs a text with its masked form. They cover secrets in headers, links, encoded
  // links, form bodies and JSON, also when the JSON is escaped or cut off in the middle. For
  // signed file addresses the whole query goes, not just the signature. The last row guards
  // against masking too much: an ordinary sentence that starts with "Basic" stays as it is.
  it.each([
    ['Bearer abc.def-123', 'Bearer ***'],
    ['tovanik://register?token=s3cr3t&lang=sv', 'tovanik://register?token=***&lang=sv'],
    ['tovanik://brovale-result?id=7&id_token=s3cr3t', 'tovanik://brovale-result?id=7&id_token=***'],
    ['https://l.example/?to=app%3A%2F%2Fx%3Ftoken%3Ds3cr3t', 'https://l.example/?to=app%3A%2F%2Fx%3Ftoken%3D***'],
    ['https://store.example/f.mp4?sv=1&sig=s3cr3t&se=2', 'https://store.example/f.mp4?***'],
    ['https://store.example/f.mp4?X-Amz-Date=1&X-Amz-Signature=s3cr3t done', 'https://store.example/f.mp4?*** done'],
    ['grant_type=password&username=a&password=s3cr3t%26b', 'grant_type=password&username=a&password=***'],
    ['{"access_token":"s3cr3t","ok":1}', '{"access_token":"***","ok":1}'],
    ['{"password":"s3\\"cr3t","ok":1}', '{"password":"***","ok":1}'],
    ['"{\\"refresh_token\\":\\"s3cr3t\\",\\"ok\\":1}"', '"{\\"refresh_token\\":\\"***\\",\\"ok\\":1}"'],
    ['{"password":"s3cr3t cut off', '{"password":"***"'],
    ['No such setup: seti_1Ab_secret_s3cr3t, ek_live_s3cr3t (pi_1Ab)', 'No such setup: ***, *** (pi_1Ab)'],
    ['Basic training at https://a.example/x?page=2', 'Basic training at https://a.example/x?page=2'],
  ])('%s', (text, clean) => {
    expect(redactText(text)).toBe(clean);
  });

  // A matching name masks the whole value, even an object such as `tokens`. The number in
  // `refreshTokenVersion` survives because it is a counter, and a password field with nothing in
  // it is left alone.
  it('masks by field name and keeps the counters that only sound secret', () => {
    const line = { headers: { Authorization: 'x' }, tokens: { a: 'x' }, refreshTokenVersion: 3, password: '' };
    expect(redact(line)).toEqual({
      headers: { Authorization: '***' },
      tokens: '***',
      refreshTokenVersion: 3,
      password: '',
    });
  });

  // Logging must not throw, whatever it is given. `self` points back to the object that contains
  // it and is cut, whereas `again` merely repeats an array seen before and is written out in full.
  it('copes with what JSON cannot hold', () => {
    const data: Record<string, unknown> = { big: 10n, day: new Date(0), twice: [1] };
    data.self = data;
    data.again = data.twice;
    Object.defineProperty(data, 'broken', {
      enumerable: true,
      get: () => {
        throw new Error('no');
      },
    });
    expect(redact(data)).toEqual({
      big: '10',
      day: '1970-01-01T00:00:00.000Z',
      twice: [1],
      again: [1],
      self: '[circular]',
      broken: '[unreadable]',
    });
  });

  // Both texts are 300,000 characters long. A pattern that backtracks over them would take time
  // growing with the square of the length and miss the limit of one second.
  it('goes through long texts without delay', () => {
    const start = Date.now();
    redactText('a'.repeat(300_000));
    redactText('token'.repeat(60_000));
    expect(Date.now() - start).toBeLessThan(1000);
  });
});

describe('the remote log', () => {
  let log: Log;
  // One mock for each function of the connection, so the type follows `LogConnection` when that
  // changes.
  let server: { [Name in keyof LogConnection]: jest.Mock };

  // One entry per call to `postLogEvents`, each holding the events of that batch.
  const sentBatches = () => server.postLogEvents.mock.calls.map(([events]) => events as LogEvent[]);
  const sentMessages = () => sentBatches().map((events) => events.map(({ message }) => message));
  // The async variant also lets promises settle between timers, which sending needs because it
  // awaits the server.
  const pass = (ms: number) => jest.advanceTimersByTimeAsync(ms);

  beforeEach(() => {
    jest.useFakeTimers();
    // The log module keeps its state between calls. Requiring it again after the reset gives each
    // test a fresh one, without events or levels left over from the test before.
    jest.resetModules();
    log = require('@/core/log');
    // The entry `*` applies to tags without a level of their own. Level 3 lets warnings through
    // but not traces, while Bootstrap at 1 gets its traces as well.
    server = {
      getLogLevels: jest.fn(async () => ({ logLevels: { '*': 3, Bootstrap: 1 } })),
      postLogEvents: jest.fn(async () => {}),
      getAccessToken: jest.fn(() => 'token 1'),
    };
    log.connectLog(server);
  });
  afterEach(() => jest.useRealTimers());

  // The wait counts from the first event, and later ones do not restart it: 6,000 + 3,999 ms is
  // still too early, and one more millisecond sends the batch. The next event starts a new wait,
  // and the levels are reused because the token is the same.
  it('sends what the levels let pass in one batch, 10 s after the first event', async () => {
    log.logWarn('Screen', 'first');
    await pass(6000);
    log.logTrace('Screen', 'too low');
    log.logTrace('Bootstrap', 'wanted of this tag');
    log.logError('Screen', 'last');
    await pass(3999);
    expect(sentMessages()).toEqual([]);
    await pass(1);
    expect(sentMessages()).toEqual([['first', 'wanted of this tag', 'last']]);
    log.logWarn('Screen', 'next');
    await pass(10_000);
    expect(sentMessages()[1]).toEqual(['next']);
    expect(server.getLogLevels).toHaveBeenCalledTimes(1);
  });

  it('asks for the levels again when the access token has changed', async () => {
    log.logWarn('Screen', 'first');
    await log.flushLogs();
    server.getAccessToken.mockReturnValue('token 2');
    // With neither the tag nor `*` in the levels, nothing is wanted, not even a critical event.
    server.getLogLevels.mockResolvedValue({ logLevels: {} });
    log.logCritical('Screen', 'nobody wants it');
    await log.flushLogs();
    expect(server.getLogLevels).toHaveBeenCalledTimes(2);
    expect(sentMessages()).toEqual([['first']]);
  });

  // Each function makes a different step fail once: fetching the levels, posting the batch or
  // reading the token. The events must survive all three and go out with the next flush.
  it.each([
    ['the levels cannot be had', () => server.getLogLevels.mockRejectedValueOnce(new Error('offline'))],
    ['the batch is refused', () => server.postLogEvents.mockRejectedValueOnce(new Error('offline'))],
    [
      'the tokens are not read yet',
      () =>
        server.getAccessToken.mockImplementationOnce(() => {
          throw new Error('not yet');
        }),
    ],
  ])('keeps the events in their order when %s', async (_case, fail) => {
    fail();
    log.logWarn('Screen', 'old');
    await log.flushLogs();
    // A refused batch has already been recorded as a call; clearing the record leaves only the
    // second flush to check. The mock's normal behaviour stays in place.
    server.postLogEvents.mockClear();
    log.logWarn('Screen', 'new');
    await log.flushLogs();
    expect(sentMessages()).toEqual([['old', 'new']]);
  });

  // Every post here logs a warning of its own and then fails. If such a warning started another
  // round after 10 s, one hour would bring about 360 posts; fewer than four are allowed.
  it('does not keep itself busy when its own requests make the client log', async () => {
    server.postLogEvents.mockImplementation(async () => {
      log.logWarn('Client', 'refused');
      throw new Error('401');
    });
    log.logWarn('Screen', 'first');
    await pass(3_600_000);
    expect(server.postLogEvents.mock.calls.length).toBeLessThan(4);
  });

  // The first flush fails at the levels, so all events are still waiting at the second. Of 1,005
  // events the oldest five are dropped, which leaves 6 to 1005 in order.
  it('keeps the newest 1,000 events while the server is away', async () => {
    server.getLogLevels.mockRejectedValueOnce(new Error('offline'));
    for (let count = 1; count <= 1005; count += 1) log.logWarn('Screen', `${count}`);
    await log.flushLogs();
    await log.flushLogs();
    const [messages] = sentMessages();
    expect([messages?.length, messages?.[0], messages?.at(-1)]).toEqual([1000, '6', '1005']);
  });

  it('tells of a failed request its address, status and answer, wherever it stands in the data', async () => {
    // Loaded after the module reset, so that the class comes from the same registry as the log; an
    // `instanceof` check against a copy from before the reset would fail.
    const { ApiFailure: Failure } = jest.requireActual<{ ApiFailure: typeof ApiFailure }>('@/core/api/types');
    const config = {
      method: 'POST',
      url: '/token?id_token=s3cr3t',
      baseURL: 'https://api.example',
      headers: { Authorization: 'Bearer s3cr3t' },
      data: 'password=s3cr3t',
    };
    const response = { status: 400, headers: {}, data: { error: 'invalid_grant', refresh_token: 's3cr3t' } };
    const failure = new Failure('Refused', 'ERR_BAD_REQUEST', config, response);
    // What should remain of the failure: the method in lower case, the base address joined to the
    // path, and the answer with its token masked. Request headers and body are left out because
    // they hold credentials.
    const reduced = {
      message: 'Refused',
      code: 'ERR_BAD_REQUEST',
      request: 'post https://api.example/token?id_token=***',
      responseStatus: 400,
      responseData: { error: 'invalid_grant', refresh_token: '***' },
    };
    log.logError('Screen', 'itself', failure);
    log.logError('Screen', 'within', { e: failure, more: [failure] });
    // An ordinary error keeps its message and stack together with properties added to it, here
    // `step`.
    log.logError('Screen', 'other', { error: Object.assign(new Error('broken'), { step: 2 }) });
    log.logError('Screen', 'none', 0);
    await log.flushLogs();
    // `data` travels as JSON text, so it is parsed before comparing; the `&&` passes a null
    // through, which is what the event logged with 0 is expected to give.
    const data = sentBatches()[0]?.map((event) => event.data && JSON.parse(event.data));
    expect(data).toEqual([
      reduced,
      { e: reduced, more: [reduced] },
      { error: { message: 'broken', step: 2, stack: expect.any(String) } },
      null,
    ]);
  });
});
