import { mdiClose, mdiPencilOutline } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, text } from '@/components/design';
import { Icon } from '@/components/icons';
import { UserAvatarImage } from '@/components/images';
import { spokenField } from '@/components/spokenField';
import type { HorseParticipant } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { accessLevelLabel } from './AccessLevelPickerActionSheet';

type Props = { participant: HorseParticipant; onChangeAccessLevel: () => void; onRemoveAccess: () => void };

export const ParticipantCard = ({ participant, onChangeAccessLevel, onRemoveAccess }: Props) => {
  const { notAcceptedYet, name, email, phone, photoAltSizes, accessLevel } = participant;
  const title = (notAcceptedYet ? email || phone : name) ?? '';
  const detail = notAcceptedYet ? t('TrainingDiary.SHARE_HORSE.SENT_INVITATION') : email;
  return (
    <View style={styles.card}>
      <Touchable onPress={onChangeAccessLevel} style={styles.person}>
        <UserAvatarImage photo={photoAltSizes} />
        <View style={styles.texts}>
          <Text numberOfLines={1} style={styles.title}>
            {title}
          </Text>
          <Text numberOfLines={1} style={text.label}>
            {detail}
          </Text>
          <Text style={styles.level}>{accessLevelLabel(accessLevel)}</Text>
        </View>
        <Icon path={mdiPencilOutline} size={22} color={colors.slateGray} />
      </Touchable>
      <Touchable onPress={onRemoveAccess} hitSlop={8} accessibilityLabel={spokenField(t('General.DELETE'), title)}>
        <Icon path={mdiClose} color={colors.slateGray} />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', gap: 20, marginTop: space.large },
  person: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: space.medium },
  texts: { flex: 1 },
  title: { ...text.body, fontFamily: font.BOLD },
  level: { ...text.label, color: colors.deepGreen },
});
