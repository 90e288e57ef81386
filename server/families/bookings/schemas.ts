/*
 * Holds the building blocks with which the booking routes check their requests.
 */
import { Type } from '@sinclair/typebox';
import { oneOf } from '../../http/schemas';

export const LessonType = oneOf('traditional_training', 'training');
export const BookingType = oneOf('traditional_training', 'training', 'feedback');
export const Minutes = Type.Integer({ minimum: 1, maximum: 24 * 60 });
/**
 * Minutes written as text: '45' passes, '0' and '045' do not.
 */
export const MinutesText = Type.String({ pattern: '^[1-9]\\d{0,3}$' });
export const BookingPath = Type.Object({ type: BookingType, id: Type.String() });
