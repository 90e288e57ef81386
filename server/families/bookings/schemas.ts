import { type TSchema, Type } from '@sinclair/typebox';

export const oneOf = <const Value extends string>(...values: Value[]) =>
  Type.Unsafe<Value>({ type: 'string', enum: values });

/** The app leaves out some empty fields, and sends others as null. */
export const maybe = <Schema extends TSchema>(schema: Schema) => Type.Optional(Type.Union([schema, Type.Null()]));

export const LessonType = oneOf('traditional_training', 'training');
export const BookingType = oneOf('traditional_training', 'training', 'feedback');
export const Minutes = Type.Integer({ minimum: 1, maximum: 24 * 60 });
export const MinutesText = Type.String({ pattern: '^[1-9]\\d{0,3}$' });
export const Day = Type.String({ format: 'date' });
export const BookingPath = Type.Object({ type: BookingType, id: Type.String() });
