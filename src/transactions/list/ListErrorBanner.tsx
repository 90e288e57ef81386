import { StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { space, text } from '@/components/design';
import { AlertText } from '@/components/screen-states/AlertText';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

const HEIGHT = 60;
const MESSAGE = 'Error while loading';

export const ListErrorBanner = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <View style={styles.banner}>
    <AlertText style={styles.text}>{MESSAGE}</AlertText>
    <Btn text={t('General.TRY_AGAIN')} onPress={() => onTryAgain()} style={styles.button} />
  </View>
);

ListErrorBanner.HEIGHT = HEIGHT;

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    minHeight: HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    paddingHorizontal: space.large,
    backgroundColor: colors.deepGreen,
  },
  text: { ...text.body, flex: 1, color: colors.white },
  button: { width: 'auto' },
});
