import { type TSchema, Type } from '@sinclair/typebox';

export const oneOf = <const Value extends string>(...values: Value[]) =>
  Type.Unsafe<Value>({ type: 'string', enum: values });

/** The app leaves out some empty fields, and sends others as null. */
export const maybe = <Schema extends TSchema>(schema: Schema) => Type.Optional(Type.Union([schema, Type.Null()]));

export const Day = Type.String({ format: 'date' });
