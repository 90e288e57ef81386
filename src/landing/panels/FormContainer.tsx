import { mdiArrowLeft } from '@mdi/js';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Icon } from '@/components/icons/Icon';
import { t } from '@/core/i18n/first';
import { colors } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';

type Props = {
  children: ReactNode;
  style?: StyleProp<ViewStyle>;
  showBackButton?: boolean;
  onBackPress?: () => void;
};

/** The frame of every panel: it comes in from below each time it is shown. */
export const FormContainer = ({ children, style, showBackButton = false, onBackPress }: Props) => (
  <Animated.View style={[styles.frame, style, useEntrance()]}>
    {children}
    {showBackButton && (
      <Touchable
        onPress={onBackPress}
        accessibilityLabel={t('General.GO_BACK')}
        hitSlop={BACK_BUTTON_REACH}
        style={styles.backButton}
      >
        <Icon path={mdiArrowLeft} color={colors.white} />
      </Touchable>
    )}
  </Animated.View>
);

const useEntrance = () => {
  const [shown] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const entrance = Animated.timing(shown, {
      toValue: 1,
      delay: 50,
      duration: 230,
      easing: Easing.out(Easing.cubic),
      useNativeDriver: hasNativeDriver,
    });
    entrance.start();
    return () => entrance.stop();
  }, [shown]);
  return {
    opacity: shown,
    transform: [{ translateY: shown.interpolate({ inputRange: [0, 1], outputRange: [50, 0] }) }],
  };
};

const BACK_BUTTON_REACH = 10;

const styles = StyleSheet.create({
  frame: { flex: 1, width: '100%', justifyContent: 'space-between' },
  backButton: { position: 'absolute', top: 10, left: 20 },
});
