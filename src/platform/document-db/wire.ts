import type { DocumentData, DocumentValue } from './contract';

/** A date travels as `{ $timestamp: milliseconds }`. */
const TIMESTAMP = '$timestamp';

type WireValue = string | number | boolean | null | WireValue[] | { [field: string]: WireValue };
export type WireData = { [field: string]: WireValue };

const writeValue = (value: DocumentValue): WireValue => {
  if (value instanceof Date) return { [TIMESTAMP]: value.getTime() };
  if (Array.isArray(value)) return value.map(writeValue);
  return typeof value === 'object' && value !== null ? writeData(value) : value;
};

const isDefined = ([, value]: [string, DocumentValue | undefined]) => value !== undefined;

export const writeData = (data: DocumentData): WireData =>
  Object.fromEntries(
    Object.entries(data)
      .filter(isDefined)
      .map(([field, value]) => [field, writeValue(value)]),
  );

const readValue = (value: WireValue): DocumentValue => {
  if (Array.isArray(value)) return value.map(readValue);
  if (typeof value !== 'object' || value === null) return value;
  const moment = value[TIMESTAMP];
  return typeof moment === 'number' ? new Date(moment) : readData(value);
};

export const readData = (data: WireData): DocumentData =>
  Object.fromEntries(Object.entries(data).map(([field, value]) => [field, readValue(value)]));
