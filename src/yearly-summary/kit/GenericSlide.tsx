import type { PropsWithChildren } from 'react';
import { Animated, StyleSheet, View, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { ArrowButton } from './ArrowButton';
import { MovableView } from './MoveElementProvider';
import { panelCorners, SlideFrame } from './SlideFrame';

type Props = PropsWithChildren<{
  onNextPress(): void;
  backgroundAnimatedStyle?: Animated.WithAnimatedValue<ViewStyle>;
  color?: string;
}>;

export const GenericSlide = ({ onNextPress, backgroundAnimatedStyle, color = colors.mintGreen, children }: Props) => {
  return (
    <SlideFrame>
      <View style={styles.area}>
        <Animated.View style={[styles.panel, { backgroundColor: color }, backgroundAnimatedStyle]} />
        <View style={styles.area}>{children}</View>
        <MovableView id="next-button" style={styles.next}>
          <ArrowButton text={t('General.NEXT')} onPress={onNextPress} />
        </MovableView>
      </View>
    </SlideFrame>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1 },
  panel: { ...StyleSheet.absoluteFill, ...panelCorners },
  next: { alignSelf: 'center', marginBottom: 16 },
});
