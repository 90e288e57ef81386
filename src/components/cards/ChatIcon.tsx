import { StyleSheet, Text, View } from 'react-native';
import { greenEnvelopeIcon } from '@/components/icons/pictures';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';

type Props = { isUnreadMessages?: boolean };

export const ChatIcon = ({ isUnreadMessages = false }: Props) => (
  <View style={styles.column}>
    <View>
      <CachedImage source={greenEnvelopeIcon} />
      {isUnreadMessages && <View style={styles.dot} />}
    </View>
    <Text style={styles.label}>{t('General.INBOX')}</Text>
  </View>
);

const DOT_SIZE = 9;

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  dot: {
    position: 'absolute',
    top: 1,
    left: 23,
    width: DOT_SIZE,
    height: DOT_SIZE,
    borderRadius: DOT_SIZE / 2,
    backgroundColor: colors.softOrange,
  },
  label: { fontFamily: font.REGULAR, fontSize: font.xSmall, lineHeight: 16, color: colors.richBlack },
});
