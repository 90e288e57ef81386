import { ScrollView, StyleSheet, View } from 'react-native';
import { answerAndClose } from '@/components/answerAndClose';
import { Header } from '@/components/header/Header';
import { HeaderTextButton } from '@/components/header/HeaderTextButton';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { CheckRow } from './CheckRow';
import { LanguageLabel } from './LanguageLabel';
import { trainerLanguages } from './trainerLanguages';
import { useChosenNumbers } from './useChosenNumbers';

type Props = {
  navigation: { isFocused: () => boolean; goBack: () => void };
  route: { params: { languages?: readonly number[]; onLanguagesChange: (ids: number[]) => unknown } };
};

/** The languages a trainer speaks; only "Done" hands the choice back. */
export default function Languages({ navigation, route: { params } }: Props) {
  const { chosen, toggle } = useChosenNumbers(params.languages);
  const finish = () => answerAndClose(navigation, () => params.onLanguagesChange(chosen));
  return (
    <View style={styles.screen}>
      <Header title={t('Profile.LANGUAGES')} backText={t('General.END')}>
        <HeaderTextButton text={t('General.DONE')} onPress={finish} />
      </Header>
      <ScrollView>
        <SyncSafeAreaView edges={['left', 'right', 'bottom']}>
          {trainerLanguages.map((language) => (
            <CheckRow
              key={language.id}
              height={44}
              label={language.language}
              isChosen={chosen.includes(language.id)}
              onPress={() => toggle(language.id)}
            >
              <LanguageLabel language={language} />
            </CheckRow>
          ))}
        </SyncSafeAreaView>
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
});
