import type { TextStyle } from 'react-native';
import type { TextLine } from '@/platform/text-measure';
import { type MeasureTexts, useMeasureTexts } from './MeasureTextsProvider';

export const MARKS = /<\/?circle>/g;

type CirclePlace = { left: number; top: number; width: number; height: number };

export type TitleOutline = {
  /** Drawn in turn; the middle one of three is the marked phrase. */
  textToRender: string[];
  scribbleStyle: CirclePlace | { display: 'none' };
};

type Options = { paddingHorizontal: number };

const findContainingLine = (lines: TextLine[], phrase: string): TextLine | undefined =>
  lines.find(({ text }) => text.includes(phrase));

const findOutline = async (
  measureTexts: MeasureTexts,
  text: string,
  textStyle: TextStyle,
  containerWidth: number,
  { paddingHorizontal }: Options,
): Promise<TitleOutline> => {
  const [before = '', phrase = '', after = ''] = text.split(MARKS);
  const whole = before + phrase + after;
  const plain: TitleOutline = { textToRender: [whole], scribbleStyle: { display: 'none' } };
  if (!phrase) return plain;

  const onNewLine = `${before}\n`;
  const [natural = [], broken = [], alone = []] = await measureTexts(
    [whole, onNewLine + phrase + after, phrase],
    textStyle,
    containerWidth,
  );
  const [phraseLine, ...furtherLines] = alone;
  if (!phraseLine || furtherLines.length > 0) return plain;

  const circleAt = (x: number, top: number): CirclePlace => ({
    left: x - paddingHorizontal,
    top,
    width: phraseLine.width + 2 * paddingHorizontal,
    height: phraseLine.height,
  });

  const line = findContainingLine(natural, phrase);
  if (!line) {
    const ownLine = findContainingLine(broken, phrase);
    if (!ownLine) return plain;
    return { textToRender: [onNewLine, phrase, after], scribbleStyle: circleAt(ownLine.x, ownLine.y) };
  }
  const textToRender = [before, phrase, after];
  if (!after) return { textToRender, scribbleStyle: circleAt(line.x + line.width - phraseLine.width, line.y) };

  const [prefix = []] = await measureTexts([line.text.slice(0, line.text.indexOf(phrase))], textStyle);
  return { textToRender, scribbleStyle: circleAt(line.x + (prefix[0]?.width ?? 0), line.y) };
};

/** Finds out where the phrase marked with "<circle>" lies, so that a circle can be drawn around it. */
export const useMeasureTextOutline = () => {
  const measureTexts = useMeasureTexts();
  if (!measureTexts) throw new Error('A circled title needs a MeasureTextsProvider around it.');
  return (text: string, textStyle: TextStyle, containerWidth: number, options: Options) =>
    findOutline(measureTexts, text, textStyle, containerWidth, options);
};
