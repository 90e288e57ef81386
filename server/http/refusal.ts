/** An answer that says no. Thrown anywhere below a route, sent by the server's error handler. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    readonly body: { error: string; [field: string]: unknown },
  ) {
    super(body.error);
  }
}

export const refuse = (status: number, error: string, more: object = {}) => new Refusal(status, { error, ...more });
