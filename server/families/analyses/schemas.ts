import { Type } from '@sinclair/typebox';
import { paces } from '../../database/analyses/records';
import { oneOf } from '../../http/schemas';

export const base = '/trask-tools/analysis';

export const params = Type.Object({ analysisId: Type.String() });
export const Pace = oneOf(...paces);
export const TrackingMode = oneOf('rider', 'horse');
export const Name = Type.String({ minLength: 1, maxLength: 40, pattern: '\\S' });
export const OfStudent = Type.Object({ sharedWith: Type.Optional(Type.String()) });
