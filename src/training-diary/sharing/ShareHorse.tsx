import { StyleSheet } from 'react-native';
import { useLoadAndQuitEvents } from '@/components/hooks';
import { ActionSheetLikeScrollView } from '@/components/layout';
import { LoadFailure, LoadingScreen } from '@/components/screen-states';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { HorseParticipantsList } from './HorseParticipantsList';
import { useHorseSharing } from './useHorseSharing';

export default function ShareHorse(screen: ScreenProps<'ShareHorse'>) {
  useLoadAndQuitEvents('d_horse_share_horse_invite_list_page_');
  const { list, isSaving, search, changeAccessLevel, shareLink, save } = useHorseSharing(screen);

  if (list.status === 'loading') return <LoadingScreen size="large" />;
  if (list.status === 'failed') return <LoadFailure onTryAgain={list.tryAgain} style={styles.failure} />;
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
  failure: { flex: 1, backgroundColor: colors.white },
});
