import { useCallback, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  Dimensions,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  TextInput,
  View,
} from 'react-native';
import { device } from '../device';
import { keyboard } from '../keyboard';
import type { KeyboardScrollViewProps } from './contract';

const isAndroid = device.os === 'android';

/** Left free between the focused field and the keyboard. */
const ROOM = 24;

/**
 * Keeps the focused text field above the keyboard. An iPhone does so by itself when told to, but knows of no bar, and of
 * a field with several lines only the one with the caret.
 */
export const KeyboardScrollView = ({
  ref,
  children,
  onScroll,
  onContentSizeChange,
  barHeight = 0,
  ...rest
}: KeyboardScrollViewProps) => {
  const isOnItsOwn = isAndroid || barHeight > 0;
  const { scrollView, covered, enter, leave, followGrowth, rememberOffset } = useRoomAboveKeyboard(
    isOnItsOwn,
    barHeight,
  );
  useImperativeHandle<ScrollView | null, ScrollView | null>(ref, () => scrollView.current);
  const handleScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => {
    rememberOffset(event);
    onScroll?.(event);
  };
  return (
    <ScrollView
      ref={scrollView}
      automaticallyAdjustKeyboardInsets={!isOnItsOwn}
      scrollEventThrottle={16}
      onFocus={enter}
      onBlur={leave}
      {...rest}
      onScroll={handleScroll}
      onContentSizeChange={(width, height) => {
        followGrowth();
        onContentSizeChange?.(width, height);
      }}
    >
      {children}
      {covered > 0 && <View style={{ height: covered + barHeight }} />}
    </ScrollView>
  );
};

const useRoomAboveKeyboard = (isOnItsOwn: boolean, barHeight: number) => {
  const scrollView = useRef<ScrollView>(null);
  const offset = useRef(0);
  const keyboardHeight = useRef(0);
  /** A field of a dialog or of another screen calls the keyboard too. */
  const hasFocus = useRef(false);
  const fieldHeight = useRef(0);
  const [covered, setCovered] = useState(0);

  const showField = useCallback(() => {
    if (keyboardHeight.current === 0 || !hasFocus.current) return;
    const keyboardTop = Dimensions.get('window').height - keyboardHeight.current;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, y, _width, height) => {
      fieldHeight.current = height;
      const hidden = y + height + ROOM + barHeight - keyboardTop;
      if (hidden > 0) scrollView.current?.scrollTo({ y: offset.current + hidden });
    });
  }, [barHeight]);

  useEffect(() => {
    const stops = [
      keyboard.onDidShow(({ height }) => {
        keyboardHeight.current = height;
        if (!isOnItsOwn) {
          showField();
          return;
        }
        const keyboardTop = Dimensions.get('window').height - height;
        scrollView.current?.getNativeScrollRef()?.measureInWindow((_x, y, _width, ownHeight) => {
          setCovered(Math.max(0, y + ownHeight - keyboardTop));
        });
      }),
      keyboard.onDidHide(() => {
        keyboardHeight.current = 0;
        setCovered(0);
      }),
    ];
    return () => {
      for (const stop of stops) stop();
    };
  }, [isOnItsOwn, showField]);

  // Only with the room made is there enough below the field to scroll it up.
  useEffect(() => {
    if (covered > 0) showField();
  }, [covered, showField]);

  const enter = () => {
    hasFocus.current = true;
    showField();
  };

  const leave = () => {
    hasFocus.current = false;
  };

  /** Whoever has scrolled away from the field is led back only by writing another line in it. */
  const followGrowth = () => {
    if (keyboardHeight.current === 0 || !hasFocus.current) return;
    TextInput.State.currentlyFocusedInput()?.measureInWindow((_x, _y, _width, height) => {
      if (height > fieldHeight.current) showField();
      fieldHeight.current = height;
    });
  };

  const rememberOffset = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
  };

  return { scrollView, covered, enter, leave, followGrowth, rememberOffset };
};
