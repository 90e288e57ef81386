import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Header } from '@/components/header/Header';
import { t } from '@/core/i18n/first';
import { colors, font } from '@/core/theme';
import { TovanikActivityIndicator, type TovanikActivityIndicatorProps } from './TovanikActivityIndicator';

type Props = TovanikActivityIndicatorProps & {
  text?: string;
  containerStyle?: StyleProp<ViewStyle>;
  /** A way back for screens whose own header comes with what is loaded. */
  showHeader?: boolean;
};

export const LoadingScreen = ({ size, style, text, containerStyle, showHeader = false }: Props) => (
  <>
    {showHeader && <Header backArrow backText={t('General.GO_BACK')} />}
    <View
      accessible
      style={[styles.screen, containerStyle]}
      accessibilityRole="progressbar"
      accessibilityLabel={text || t('General.LOADING')}
      aria-busy
    >
      <TovanikActivityIndicator size={size} style={style} />
      {text ? <Text style={styles.text}>{text}</Text> : null}
    </View>
  </>
);

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  text: {
    marginTop: 20,
    marginHorizontal: 24,
    fontFamily: font.REGULAR,
    fontSize: font.xNormal,
    color: colors.richBlack,
    textAlign: 'center',
  },
});
