/*
 * Describes the body of an invoice request, which bills either trainings or products on shared
 * terms, and turns a typed product into the line that is stored.
 */
import { type Static, Type } from '@sinclair/typebox';
import type { ProductLine } from '../../database/payments/records';
import { refuse } from '../../http/refusal';

const Amount = Type.Integer({ minimum: 1, maximum: 1e12 });
const Message = Type.Optional(Type.Union([Type.String({ maxLength: 255 }), Type.Null()]));

const Training = Type.Object({
  activityId: Type.String(),
  activityType: Type.String(),
  amount: Amount,
  feedback: Type.Optional(Type.Union([Type.String(), Type.Null()])),
  message: Message,
  vat: Type.Number({ minimum: 0 }),
});

/**
 * The name needs one character that isn't a space, so trimming it later cannot leave it empty.
 */
const Product = Type.Object({
  productName: Type.String({ pattern: '\\S' }),
  vat: Type.String(),
  amount: Amount,
  count: Type.String(),
  productType: Type.Literal('product'),
  message: Message,
});

const terms = {
  currency: Type.String({ enum: ['SEK', 'GBP', 'USD', 'EUR', 'NOK', 'DKK'] }),
  dueIn: Type.Integer({ minimum: 0, maximum: 36_500 }),
  riderId: Type.String(),
  debitable: Type.Boolean(),
};

/** The total of products comes as text, as their VAT and quantity do. */
export const InvoiceRequest = Type.Union([
  Type.Object({ ...terms, amount: Amount, trainings: Type.Array(Training, { minItems: 1 }) }),
  Type.Object({ ...terms, amount: Type.String(), products: Type.Array(Product, { minItems: 1 }) }),
]);

export function productLine({ productName, amount, message, ...typed }: Static<typeof Product>): ProductLine {
  const [count, vat] = [Number(typed.count), Number(typed.vat)];
  // The sum checks both numbers at once: "2" and "25" give 27, while "x" makes it NaN and is
  // refused. An empty count becomes 0 and fails too.
  if (!Number.isFinite(count + vat) || count < 1 || vat < 0) throw refuse(400, 'INVALID_PRODUCT');
  return { productName: productName.trim(), amount, count, vat, message: message ?? '' };
}
