import { type Ref, useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { View, type ViewProps } from 'react-native';
import { keepInOrder } from './keepInOrder.web';

/** All that the list reads of a row in the browser. */
type Measures = Pick<HTMLElement, 'clientWidth' | 'clientHeight'>;

type Props = ViewProps & { index: number; ref: Ref<Measures> };

const SIZE_BEFORE_SEEN = 100;

export const RowFrame = ({ index, ref, ...props }: Props) => {
  const frame = useRef<View & HTMLElement>(null);

  useLayoutEffect(() => {
    const list = frame.current?.parentElement;
    if (list) keepInOrder(list);
  });

  // Under another screen all rows measure nothing: the list would fold up and lose its place.
  useImperativeHandle(ref, () => {
    let [width, height] = [SIZE_BEFORE_SEEN, SIZE_BEFORE_SEEN];
    return {
      get clientWidth() {
        if (frame.current?.offsetParent) width = frame.current.clientWidth;
        return width;
      },
      get clientHeight() {
        if (frame.current?.offsetParent) height = frame.current.clientHeight;
        return height;
      },
    };
  }, []);

  return <View {...props} {...{ dataSet: { place: index } }} ref={frame} />;
};
