import { offerCopy } from './offerCopy';
import { openSheet } from './sheet';
import { words } from './words';

jest.mock('./sheet', () => ({ openSheet: jest.fn() }));

const shown = () =>
  jest.mocked(openSheet).mock.calls.map(([{ content }]) => (content instanceof HTMLElement ? content.textContent : ''));

it('says that the browser refused to copy, and shows once more what there is to copy', async () => {
  const content = document.createElement('div');
  content.textContent = 'tovanik.com/ride';
  const refuse = async () => {
    throw new DOMException('Write permission denied.', 'NotAllowedError');
  };
  jest.mocked(openSheet).mockResolvedValueOnce(true);
  expect(await offerCopy('Share', content, refuse)).toBe(false);
  expect(shown()).toEqual(['tovanik.com/ride', `${words.cannotCopy}tovanik.com/ride`]);

  jest.mocked(openSheet).mockClear().mockResolvedValueOnce(true);
  expect(await offerCopy('Share', content, async () => {})).toBe(true);
  expect(openSheet).toHaveBeenCalledTimes(1);
});
