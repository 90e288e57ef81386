import { StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { space } from '@/components/design';
import { ListPlaceholder } from '@/components/screen-states';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { ParticipantCard } from './ParticipantCard';
import type { ListedParticipant } from './useParticipants';

type Props = {
  participants: ListedParticipant[];
  isSaving: boolean;
  onSearch: () => void;
  onShare: () => void;
  onSave: () => void;
  onChangeAccessLevel: (participant: ListedParticipant) => void;
  onRemoveAccess: (participant: ListedParticipant) => void;
};

const counted = (event: string, action: () => void) => () => {
  trackDiaryEvent(`d_horse_share_${event}_click`);
  action();
};

export const HorseParticipantsList = ({
  participants,
  isSaving,
  onSearch,
  onShare,
  onSave,
  onChangeAccessLevel,
  onRemoveAccess,
}: Props) => (
  <>
    <Btn text={t('TrainingDiary.SHARE_HORSE.INVITE_TOVANIK_USER')} onPress={counted('horse_invite', onSearch)} />
    <Btn
      text={t('TrainingDiary.SHARE_HORSE.SHARE_WITH_TEAM')}
      onPress={counted('with_link', onShare)}
      style={styles.link}
    />
    <View style={styles.people}>
      {participants.map((participant) => (
        <ParticipantCard
          key={participant.id}
          participant={participant}
          onChangeAccessLevel={counted('horse_invite_list_page_edit_access', () => onChangeAccessLevel(participant))}
          onRemoveAccess={counted('horse_invite_list_page_remove_access', () => onRemoveAccess(participant))}
        />
      ))}
      {participants.length === 0 && (
        <ListPlaceholder
          text={t('TrainingDiary.SHARE_HORSE.NO_PARTICIPANTS')}
          onPress={counted('horse_placeholder_invite', onSearch)}
          style={styles.placeholder}
        />
      )}
    </View>
    <Btn text={t('General.SAVE')} onPress={counted('horse_save', onSave)} disabled={isSaving} />
  </>
);

const styles = StyleSheet.create({
  link: { marginTop: 10, backgroundColor: colors.softGreen },
  people: { flexGrow: 1, marginBottom: space.xLarge },
  placeholder: { marginTop: 20 },
});
