import type { DocumentData, DocumentQuery, DocumentValue, StoredDocument } from './protocol';

/** A field by its name; a dotted name reaches into a record. */
function fieldOf(data: DocumentData, name: string): DocumentValue | undefined {
  let value: DocumentValue | undefined = data;
  for (const key of name.split('.')) {
    if (typeof value !== 'object' || value === null || Array.isArray(value) || !Object.hasOwn(value, key))
      return undefined;
    value = Reflect.get(value, key);
  }
  return value;
}

/** The documents with one field changed; records on the way to it are made where they lack. */
export function withField(data: DocumentData, name: string, value: DocumentValue): DocumentData {
  const [key = '', ...rest] = name.split('.');
  if (rest.length === 0) return { ...data, [key]: value };
  const inner = fieldOf(data, key);
  const record = typeof inner === 'object' && inner !== null && !Array.isArray(inner) ? inner : {};
  return { ...data, [key]: withField({ ...record }, rest.join('.'), value) };
}

const sortable = (value: DocumentValue | undefined): string | number | null => {
  if (typeof value === 'string' || typeof value === 'number') return value;
  if (typeof value === 'object' && value !== null && '$timestamp' in value) return Number(value.$timestamp);
  return null;
};

export function runQuery(documents: StoredDocument[], { where = [], orderBy, limit }: DocumentQuery): StoredDocument[] {
  const found = documents.filter(({ data }) => where.every(({ field, equals }) => fieldOf(data, field) === equals));
  if (orderBy) {
    const direction = orderBy.descending ? -1 : 1;
    const key = ({ data }: StoredDocument) => sortable(fieldOf(data, orderBy.field));
    // As in the real service, a document without the field is not part of an ordered result.
    const ordered = found.filter((document) => key(document) !== null);
    ordered.sort((one, other) => {
      const [a, b] = [key(one) ?? 0, key(other) ?? 0];
      return a < b ? -direction : a > b ? direction : 0;
    });
    return ordered.slice(0, limit);
  }
  return found.slice(0, limit);
}
