import { ScrollView, StyleSheet, View } from 'react-native';
import { CancelDialog } from '@/components/dialogs/CancelDialog';
import { Dialog } from '@/components/dialogs/Dialog';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { LanguageLabel } from './LanguageLabel';
import type { TrainerLanguage } from './trainerLanguages';

type Props = { languages: readonly TrainerLanguage[]; onClose: () => void };

export const LanguagesDialog = ({ languages, onClose }: Props) => {
  const { bottom } = useSafeAreaInsets();
  return (
    <CancelDialog onCancel={onClose} style={[styles.sheet, { height: HEIGHT + bottom }]}>
      <Dialog.Title text={t('Profile.AVAILABLE_LANGUAGES')} />
      <ScrollView style={styles.list} contentContainerStyle={{ paddingBottom: bottom }}>
        {languages.map((language) => (
          <View key={language.id} style={styles.row}>
            <LanguageLabel language={language} />
          </View>
        ))}
      </ScrollView>
    </CancelDialog>
  );
};

const HEIGHT = 300;

const styles = StyleSheet.create({
  sheet: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    maxWidth: '100%',
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  list: { marginTop: 12 },
  row: { minHeight: 44, justifyContent: 'center', borderBottomWidth: 1, borderBottomColor: colors.mintGreen },
});
