import { createContext, type ReactNode, useContext, useState } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { isAndroid } from '@/core/settings';
import { MeasuredText, type TextLine } from '@/platform/text-measure';

const UNLIMITED = 999_999;

export type MeasureTexts = (texts: string[], textStyle: TextStyle, containerWidth?: number) => Promise<TextLine[][]>;

type Request = {
  id: number;
  text: string;
  textStyle: TextStyle;
  containerWidth: number;
  onTextLayout: (lines: TextLine[]) => void;
};

const MeasureTextsContext = createContext<MeasureTexts | undefined>(undefined);

/** The measuring of the nearest provider; nothing outside one. */
export const useMeasureTexts = () => useContext(MeasureTextsContext);

let lastId = 0;

/** Finds out how texts would lie by laying them out unseen beside its content. */
export const MeasureTextsProvider = ({ children }: { children: ReactNode }) => {
  const [pending, setPending] = useState<Request[]>([]);

  const [measureTexts] = useState(
    () =>
      (...[texts, textStyle, containerWidth = UNLIMITED]: Parameters<MeasureTexts>) => {
        const measure = (text: string) =>
          new Promise<TextLine[]>((resolve) => {
            lastId += 1;
            const id = lastId;
            const onTextLayout = (lines: TextLine[]) => {
              setPending((requests) => requests.filter((request) => request.id !== id));
              resolve(placeLines(lines, textStyle, containerWidth));
            };
            setPending((requests) => [...requests, { id, text, textStyle, containerWidth, onTextLayout }]);
          });
        return Promise.all(texts.map(measure));
      },
  );

  return (
    <MeasureTextsContext value={measureTexts}>
      {children}
      <View aria-hidden pointerEvents="none" style={styles.unseen}>
        {pending.map(({ id, text, textStyle, containerWidth, onTextLayout }) => (
          <View key={id} style={{ width: containerWidth }}>
            <MeasuredText text={text} style={textStyle} onLines={onTextLayout} />
          </View>
        ))}
      </View>
    </MeasureTextsContext>
  );
};

/** Android reports the lines of a centred text as if they began at its edge. */
const placeLines = (lines: TextLine[], { textAlign }: TextStyle, containerWidth: number) =>
  isAndroid && textAlign === 'center'
    ? lines.map((line) => ({ ...line, x: (containerWidth - line.width) / 2 }))
    : lines;

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 0, height: 0, overflow: 'hidden', opacity: 0 },
});
