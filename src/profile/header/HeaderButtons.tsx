import { mdiCogOutline, mdiPencilOutline } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { space, text } from '@/components/design';
import { BackControl } from '@/components/header/BackControl';
import { HeaderTextButton } from '@/components/header/HeaderTextButton';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

export const BAR_HEIGHT = 48;

type OwnerProps = { hasSettings: boolean; onEdit?: () => void; onSettings?: () => void };

export const OwnerButtons = ({ hasSettings, onEdit, onSettings }: OwnerProps) => (
  <View style={[styles.bar, styles.ownerButtons]}>
    <IconButton
      path={mdiPencilOutline}
      color={colors.white}
      accessibilityLabel={t('Profile.EDIT')}
      onPress={() => onEdit?.()}
      style={styles.ownerButton}
    />
    {hasSettings && (
      <IconButton
        path={mdiCogOutline}
        color={colors.white}
        accessibilityLabel={t('Profile.SETTINGS')}
        onPress={() => onSettings?.()}
        style={styles.ownerButton}
      />
    )}
  </View>
);

export const EditorBar = ({ onSave }: { onSave?: () => void }) => (
  <View style={[styles.bar, styles.editorBar]}>
    <View style={styles.start}>
      <BackControl arrow={false} text={t('General.END')} />
    </View>
    <Text accessibilityRole="header" style={styles.title}>
      {t('Profile.EDIT')}
    </Text>
    <View style={styles.end}>
      <HeaderTextButton text={t('General.SAVE')} onPress={() => onSave?.()} />
    </View>
  </View>
);

const ICON_SIZE = 24;
const ICON_GAP = 13;

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, height: BAR_HEIGHT, flexDirection: 'row', alignItems: 'center' },
  ownerButtons: { right: 10 },
  ownerButton: { width: ICON_SIZE + ICON_GAP },
  editorBar: { left: space.large, right: space.large },
  start: { flex: 1, alignItems: 'flex-start' },
  end: { flex: 1, alignItems: 'flex-end' },
  title: { ...text.subtitle, color: colors.white },
});
