import { useState } from 'react';
import { Animated, StyleSheet, useWindowDimensions } from 'react-native';
import { hasNativeDriver } from '@/platform/animation';
import { Modal } from '@/platform/modal-host';
import { VideoPlayer } from '@/video/VideoPlayer';

export const FullScreenVideo = ({ source, onResolve }: { source: string; onResolve(): void }) => {
  const { height } = useWindowDimensions();
  const [translateY] = useState(() => new Animated.Value(height));
  const slideTo = (toValue: number) => () =>
    Animated.timing(translateY, { toValue, duration: 200, useNativeDriver: hasNativeDriver }).start();
  const close = () => onResolve();
  return (
    <Modal onRequestClose={close} onWillOpen={slideTo(0)} onWillClose={slideTo(height)}>
      <Animated.View style={[StyleSheet.absoluteFill, { transform: [{ translateY }] }]}>
        <VideoPlayer uri={source} onBack={close} />
      </Animated.View>
    </Modal>
  );
};
