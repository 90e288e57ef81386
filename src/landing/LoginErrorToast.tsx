import { useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, Text } from 'react-native';
import { radius, space } from '@/components/design';
import { createEventEmitter } from '@/core/events';
import { colors, font } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';
import { useAnnouncement } from '@/platform/announcement';
import { useLowerMargin } from './useLowerMargin';

const FADE = 300;
const DISPLAY_TIME = 5000;

const messages = createEventEmitter<string | null>();

/** For texts that are translated already. Without the signed-out screen in place nobody sees them. */
export const showLoginErrorToast = (message: string) => messages.emitEvent(message);

/** For a person who goes on: it would cover what they look for. */
export const hideLoginErrorToast = () => messages.emitEvent(null);

export const LoginErrorToast = () => {
  const { message, style } = useMessage();
  const margin = useLowerMargin();
  useAnnouncement(message);
  if (message === null) return null;
  return (
    <Animated.View accessibilityRole="alert" style={[styles.toast, { bottom: 150 + margin }, style]}>
      <Text style={styles.text}>{message}</Text>
    </Animated.View>
  );
};

const useMessage = () => {
  const [message, setMessage] = useState<string | null>(null);
  const [opacity] = useState(() => new Animated.Value(0));
  const [distance] = useState(() => new Animated.Value(0));
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: FADE, useNativeDriver: hasNativeDriver });
    // Unseen it would still be read out, and the same message again would not.
    const leave = () =>
      fadeTo(0).start(({ finished }) => {
        if (finished) setMessage(null);
      });
    const stopListening = messages.addListener((text) => {
      clearTimeout(timer.current);
      if (text === null) {
        leave();
        return;
      }
      setMessage(text);
      opacity.setValue(0);
      distance.setValue(200);
      Animated.spring(distance, { toValue: 0, useNativeDriver: hasNativeDriver }).start();
      fadeTo(1).start();
      timer.current = setTimeout(leave, DISPLAY_TIME);
    });
    return () => {
      stopListening();
      clearTimeout(timer.current);
    };
  }, [opacity, distance]);

  return { message, style: { opacity, transform: [{ translateY: distance }] } };
};

const styles = StyleSheet.create({
  toast: {
    position: 'absolute',
    alignSelf: 'center',
    maxWidth: '86%',
    paddingHorizontal: space.large,
    paddingVertical: space.medium,
    borderRadius: radius.small,
    // At most four fifths of it show, also while it is fully faded in.
    backgroundColor: 'rgba(0, 0, 0, 0.8)',
    pointerEvents: 'none',
  },
  text: { fontFamily: font.BOLD, fontSize: font.normal, lineHeight: 20, color: colors.white, textAlign: 'center' },
});
