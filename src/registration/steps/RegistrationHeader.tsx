/*
 * Draws the top of a registration step: a status bar with dark content, and an arrow that goes
 * back, both on the step's green ground.
 */
import { mdiArrowLeft } from '@mdi/js';
import { StyleSheet } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { FocusAwareStatusBar } from '@/components/header/FocusAwareStatusBar';
import { InsetsPreservingSafeAreaView } from '@/components/layout/InsetsPreservingSafeAreaView';
import { t } from '@/core/i18n/first';
import { colors } from '@/core/theme';

/**
 * Just these two calls are needed, so the navigation of any step fits. isFocused is asked at the
 * press and not while drawing, so the answer is current.
 */
type Props = { navigation: { goBack: () => void; isFocused: () => boolean } };

export const RegistrationHeader = ({ navigation }: Props) => {
  const goBack = () => {
    // A second press, while the screen slides away, would close the one below as well.
    if (navigation.isFocused()) navigation.goBack();
  };
  return (
    <InsetsPreservingSafeAreaView style={styles.header}>
      <FocusAwareStatusBar barStyle="dark-content" />
      <IconButton
        path={mdiArrowLeft}
        color={colors.richBlack}
        accessibilityLabel={t('General.GO_BACK')}
        onPress={goBack}
        style={styles.arrow}
      />
    </InsetsPreservingSafeAreaView>
  );
};

const styles = StyleSheet.create({
  header: { backgroundColor: colors.bgGreen },
  arrow: { marginLeft: 10 },
});
