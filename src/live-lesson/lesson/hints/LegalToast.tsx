import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { AlertText } from '@/components/screen-states/AlertText';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { CONTROL_SIZE, useIsPortrait } from '../lessonLook';

export const LegalToast = ({ onOkPress }: { onOkPress(): void }) => {
  const { bottom, left, right } = useSafeAreaInsets();
  const clearOfControls = useIsPortrait()
    ? { left, right, bottom: bottom + CONTROL_SIZE - space.large }
    : { left, right: right + CONTROL_SIZE - space.large, bottom };
  return (
    <View style={[styles.bar, clearOfControls]}>
      <AlertText style={styles.message}>{t('Recording.LEGAL_MESSAGE')}</AlertText>
      <Touchable onPress={onOkPress} style={styles.ok}>
        <Text style={styles.okText}>{t('General.OK')}</Text>
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    margin: space.medium,
    paddingVertical: space.medium,
    paddingLeft: space.medium,
    borderRadius: radius.small,
    backgroundColor: colors.white,
  },
  message: { ...text.caption, flex: 1, color: colors.richBlack },
  ok: { width: 56, minHeight: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
  okText: { ...text.subtitle, color: colors.deepGreen },
});
