import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { attribution } from '@/platform/attribution';
import type { MeasuredTextProps, TextLine } from '@/platform/text-measure';
import { MeasureTextsProvider } from './MeasureTextsProvider';
import { useMeasureTextOutline } from './titleOutline';
import { trackOnboardingEvent } from './trackOnboardingEvent';

/** Lays texts out with letters 10 wide and 20 high, breaking lines between words. */
const mockLines = (text: string, width: number): TextLine[] => {
  const lines: string[] = [];
  for (const paragraph of text.split('\n')) {
    lines.push('');
    for (const word of paragraph.split(/(?<= )/)) {
      const line = lines.pop() ?? '';
      const fits = (line + word).trimEnd().length * 10 <= width;
      lines.push(...(fits || !line ? [line + word] : [line, word]));
    }
  }
  return lines.map((line, index) => ({ text: line, x: 0, y: index * 20, width: line.length * 10, height: 20 }));
};

jest.mock('@/platform/text-measure', () => {
  const { useEffect } = jest.requireActual<typeof import('react')>('react');
  return {
    MeasuredText: ({ text, style, onLines }: MeasuredTextProps) => {
      useEffect(() => onLines(mockLines(text, Object(style).width)), []);
      return null;
    },
  };
});

it.each([
  ['at the end of its line', 'Now <circle>go on</circle>', 200, ['Now ', 'go on', ''], { left: 24, top: 0, width: 82 }],
  ['within its line', 'Now <circle>go</circle> on', 200, ['Now ', 'go', ' on'], { left: 24, top: 0, width: 52 }],
  [
    'that would be broken',
    'Now <circle>go on</circle>',
    70,
    ['Now \n', 'go on', ''],
    { left: -16, top: 20, width: 82 },
  ],
  ['that is too long for a line', 'Now <circle>go on</circle>', 30, ['Now go on'], { display: 'none' }],
])('circles a phrase %s', async (_, text, width, textToRender, scribbleStyle) => {
  const wrapper = ({ children }: { children: ReactNode }) => <MeasureTextsProvider>{children}</MeasureTextsProvider>;
  const { result } = renderHook(useMeasureTextOutline, { wrapper });
  const report = jest.fn();
  act(() => {
    result.current(text, { width }, width, { paddingHorizontal: 16 }).then(report);
  });
  await waitFor(() => expect(report).toHaveBeenCalledWith(expect.objectContaining({ textToRender })));
  expect(report.mock.calls[0][0].scribbleStyle).toMatchObject(scribbleStyle);
});

it('sends no event whose name the service would drop', () => {
  const logEvent = jest.spyOn(attribution, 'logEvent').mockReturnValue();
  trackOnboardingEvent('x'.repeat(82));
  expect(() => trackOnboardingEvent('x'.repeat(83))).toThrow('Provide shorter eventName');
  expect(logEvent).toHaveBeenCalledTimes(1);
});
