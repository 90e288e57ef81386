import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { space, text } from '@/components/design';
import { useLoadAndQuitEvents } from '@/components/hooks';
import { ActionSheetLikeScrollView } from '@/components/layout';
import { LoadingScreen } from '@/components/screen-states';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { HorseParticipantsList } from './HorseParticipantsList';
import { useHorseSharing } from './useHorseSharing';

export default function ShareHorse(screen: ScreenProps<'ShareHorse'>) {
  useLoadAndQuitEvents('d_horse_share_horse_invite_list_page_');
  const { list, isSaving, search, changeAccessLevel, shareLink, save } = useHorseSharing(screen);

  if (list.status === 'loading') return <LoadingScreen size="large" />;
  if (list.status === 'failed') {
    return (
      <View style={styles.failure}>
        <Text accessibilityRole="alert" style={text.title}>
          {t('General.SERVER_ERROR')}
        </Text>
        <Btn text={t('General.TRY_AGAIN')} onPress={list.tryAgain} style={styles.tryAgain} />
      </View>
    );
  }
  return (
    <ActionSheetLikeScrollView>
      <HorseParticipantsList
        participants={list.participants}
        isSaving={isSaving}
        onSearch={search}
        onShare={shareLink}
        onSave={save}
        onChangeAccessLevel={changeAccessLevel}
        onRemoveAccess={({ id }) => list.remove(id)}
      />
    </ActionSheetLikeScrollView>
  );
}

const styles = StyleSheet.create({
  failure: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: space.large, backgroundColor: colors.white },
  tryAgain: { width: 'auto', minWidth: 160 },
});
