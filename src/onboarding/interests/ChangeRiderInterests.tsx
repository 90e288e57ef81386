import { ScrollView, StyleSheet, View } from 'react-native';
import { Btn, InterestsSelect, RiderLevelSelect } from '@/components/buttons';
import { space, text } from '@/components/design';
import { Row, SyncSafeAreaView } from '@/components/layout';
import { LoadFailure, LoadingScreen } from '@/components/screen-states';
import { AlertText } from '@/components/screen-states/AlertText';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { useRiderInterests } from './useRiderInterests';

type Props = Pick<ScreenProps<'ChangeRiderInterests'>, 'navigation'>;

export default function ChangeRiderInterests({ navigation }: Props) {
  const { catalogue, isLoading, isSaving, isLevelMissing, riderInterests, riderLevel, ...actions } =
    useRiderInterests();
  if (isLoading) return <LoadingScreen size="large" />;
  if (catalogue.length === 0) return <LoadFailure onTryAgain={actions.load} style={styles.screen} />;
  return (
    <SyncSafeAreaView edges={['bottom']} style={styles.screen}>
      <ScrollView contentContainerStyle={styles.column}>
        <InterestsSelect
          interests={catalogue}
          preselectedInterests={riderInterests}
          onSelectedInterestsChange={actions.onInterestsChange}
        />
        <View style={styles.level}>
          <RiderLevelSelect preselectedLevel={riderLevel} onSelectedLevelChange={actions.onLevelChange} />
          {isLevelMissing && (
            <AlertText style={styles.message}>{t('OnboardingQuestionary.CHOOSE_LEVEL_VALIDATION_MESSAGE')}</AlertText>
          )}
        </View>
        <Row style={styles.buttons}>
          <Btn
            text={t('General.CANCEL')}
            onPress={navigation.goBack}
            style={[styles.button, styles.cancel]}
            textStyle={styles.buttonText}
          />
          <Btn
            text={t('General.SAVE')}
            onPress={actions.onSave}
            disabled={isSaving}
            style={styles.button}
            textStyle={styles.buttonText}
          />
        </Row>
      </ScrollView>
    </SyncSafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  column: { flexGrow: 1, paddingTop: space.xLarge, paddingHorizontal: 16, paddingBottom: 50 },
  level: { marginTop: space.xxLarge, marginBottom: space.xxLarge },
  message: { ...text.label, marginTop: space.medium, color: colors.red, textAlign: 'center' },
  buttons: { gap: 20, marginTop: 'auto' },
  button: { flex: 1, width: 'auto' },
  buttonText: { color: colors.white },
  cancel: { backgroundColor: colors.lightgray },
});
