import { mdiArrowLeft } from '@mdi/js';
import { StyleSheet } from 'react-native';
import { IconButton } from '@/components/buttons';
import { radius, space } from '@/components/design';
import { useCloseScreen } from '@/components/hooks';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';

/** Lies over a dark screen that has no header. */
export const BackArrow = () => {
  const closeScreen = useCloseScreen();
  const { top, left } = useSafeAreaInsets();
  return (
    <IconButton
      path={mdiArrowLeft}
      color={colors.white}
      accessibilityLabel={t('General.GO_BACK')}
      onPress={closeScreen}
      style={[styles.arrow, { top: top + space.medium, left: left + space.medium }]}
    />
  );
};

const styles = StyleSheet.create({
  arrow: { position: 'absolute', borderRadius: radius.pill, backgroundColor: 'rgba(0, 0, 0, 0.5)' },
});
