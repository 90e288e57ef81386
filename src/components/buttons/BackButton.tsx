import { mdiArrowLeft } from '@mdi/js';
import { NavigationContainerRefContext } from '@react-navigation/native';
import { useContext } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { IconButton } from './IconButton';

/** Goes back from the screen in front, whichever navigator it stands in. */
export const BackButton = ({ style }: { style?: StyleProp<ViewStyle> }) => {
  const navigation = useContext(NavigationContainerRefContext);
  const goBack = () => {
    if (navigation?.isReady() && navigation.canGoBack()) navigation.goBack();
  };
  return (
    <IconButton
      path={mdiArrowLeft}
      color={colors.white}
      accessibilityLabel={t('General.GO_BACK')}
      onPress={goBack}
      style={[styles.button, style]}
    />
  );
};

const styles = StyleSheet.create({
  button: { position: 'absolute', left: 6, zIndex: 1 },
});
