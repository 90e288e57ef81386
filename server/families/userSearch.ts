import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { type Static, Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import type { Account } from '../database/people/records';
import { addressOf, photoAltSizes } from '../database/views';
import { readerOf } from '../http/reader';
import { signedInTrainer } from '../http/request';
import type { Services } from '../services';

const mostResults = 50;

const Search = Type.Object({
  searchField: Type.Union([Type.Literal('Name'), Type.Literal('Email'), Type.Literal('Phone')]),
  searchTerm: Type.String(),
});
type Search = Static<typeof Search>;

const asText = (text: string) => text.trim().toLowerCase();
/** Without the zeros in front, a national number is the end of the international one. */
const asDigits = (phone: string) => phone.replace(/\D/g, '').replace(/^0+/, '');

const matches = ({ searchField, searchTerm }: Search, { name, email, phone }: Account) => {
  const plain = searchField === 'Phone' ? asDigits : asText;
  const wanted = plain(searchTerm);
  return wanted !== '' && plain({ Name: name, Email: email, Phone: phone }[searchField]).includes(wanted);
};

export const userSearch =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const find = (accounts: Account[], search: Search, request: FastifyRequest) => {
      const reader = readerOf(request);
      return accounts
        .filter((account) => matches(search, account))
        .sort((one, other) => one.name.localeCompare(other.name, reader.language))
        .slice(0, mostResults)
        .map(({ id, name, email, phone, photo }) => ({
          id,
          name,
          email,
          phone,
          photo: addressOf(photo?.path ?? null, reader),
          photoAltSizes: photoAltSizes(photo, reader),
        }));
    };

    app.get('/users/search-all', { schema: { querystring: Search } }, async (request) => ({
      users: find(database.records.accounts, request.query, request),
    }));

    app.get('/users/search-riders', { schema: { querystring: Search } }, async (request) => {
      signedInTrainer(request);
      const riders = database.records.accounts.filter(({ type }) => type === 'Rider');
      return find(riders, request.query, request);
    });
  };
