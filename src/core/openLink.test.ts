import { links } from '@/platform/links';
import { isSecureAddress, openLink } from './openLink';

jest.mock('@/platform/links', () => ({ links: { open: jest.fn(async () => undefined) } }));
jest.mock('./settings/settings', () => ({ settings: { apiUrl: 'http://10.0.2.2:4560' } }));

beforeEach(() => jest.mocked(links.open).mockClear());

it.each(['https://example.com/a?b=c', 'HTTP://example.com', 'mailto:eva@example.com', 'tel:+4670'])(
  'opens %s',
  async (address) => {
    await openLink(address);
    expect(links.open).toHaveBeenCalledWith(address);
  },
);

it.each([
  'javascript:alert(1)',
  ' javascript:1//https://',
  'file:///data',
  'intent://x',
  'tovanik://autologin',
  'httpx:1',
  '',
])('refuses "%s"', async (address) => {
  await expect(openLink(address)).rejects.toThrow();
  expect(links.open).not.toHaveBeenCalled();
});

it.each([
  ['https://courses.example.com/me', true],
  ['http://10.0.2.2:4560/courses', true],
  ['http://courses.example.com/me', false],
  ['http://10.0.2.2:4560@example.com/', false],
  ['http://10.0.2.2:45601/', false],
  ['mailto:eva@example.com', false],
])('a secret may go to %s: %s', (address, isSecure) => {
  expect(isSecureAddress(address)).toBe(isSecure);
});
