import { mdiPencilOutline, mdiSend } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton, Touchable } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { horseHeadSolid } from '@/components/icons/horsePaths';
import { UserAvatarImage } from '@/components/images';
import { MarnfeldSpinnerBtn } from '@/components/marnfeld';
import { spokenField } from '@/components/spokenField';
import type { AnalysisResults } from '@/core/api';
import { t } from '@/core/i18n';
import { UserRole } from '@/core/settings';
import { colors } from '@/core/theme';
import { wasSentToMe } from '@/state/analysis';
import { useAppSelector } from '@/state/hooks';
import { getUserRole } from '@/state/profile';
import { dottedDate } from '../dottedDate';
import { getVideoSourceText } from '../riderMetrics';
import { useAnalysisResultAction } from './main-info/useAnalysisResultAction';
import { useAssignHorse } from './main-info/useAssignHorse';
import { useShareWithStudent } from './main-info/useShareWithStudent';

type Props = { data: AnalysisResults; onRenameAnalysis(): void };

export const AnalysisMainInfo = ({ data, onRenameAnalysis }: Props) => {
  const { id, name, date, videoSource, horse, sharedWithUser } = data;
  const isTrainer = useAppSelector(getUserRole) === UserRole.TRAINER;
  const isSentToMe = useAppSelector((state) => wasSentToMe(state, id));
  const { isSharing, shareWithStudent } = useShareWithStudent(data);
  const { isAssigning, assignHorse } = useAssignHorse(data);
  useAnalysisResultAction('SHARE_WITH_STUDENT', shareWithStudent);
  useAnalysisResultAction('ASSIGN_HORSE', assignHorse);

  return (
    <View style={styles.block}>
      {isTrainer && !sharedWithUser ? (
        <MarnfeldSpinnerBtn
          icon={mdiSend}
          iconSize={18}
          text={t('Marnfeld.SHARE_ACCESS.TITLE')}
          showSpinner={isSharing}
          onPress={shareWithStudent}
          style={styles.grey}
        />
      ) : (
        <MarnfeldSpinnerBtn
          icon={horseHeadSolid}
          iconSize={18}
          text={horse?.name ?? t('Marnfeld.SET_HORSE.ASSIGN_HORSE')}
          showSpinner={isAssigning}
          onPress={assignHorse}
          style={styles.grey}
        />
      )}
      <View style={styles.row}>
        {isTrainer && sharedWithUser && (
          <Touchable
            accessibilityLabel={spokenField(t('Marnfeld.SHARE_ACCESS.TITLE'), sharedWithUser.name)}
            onPress={shareWithStudent}
          >
            <UserAvatarImage photo={sharedWithUser.photoAltSizes} size={50} />
          </Touchable>
        )}
        <View style={styles.texts}>
          <Text accessibilityRole="header" style={text.subtitle}>
            {horse ? `${name} - ${horse.name}` : name}
          </Text>
          <Text style={styles.details}>
            {dottedDate(date)} | {getVideoSourceText(videoSource)}
          </Text>
        </View>
        {!isSentToMe && (
          <IconButton
            path={mdiPencilOutline}
            size={18}
            accessibilityLabel={t('General.EDIT')}
            hitSlop={4}
            onPress={onRenameAnalysis}
            style={[styles.grey, styles.edit]}
          />
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  block: { gap: space.large, paddingTop: space.medium, paddingHorizontal: space.large },
  grey: { backgroundColor: colors.velor.gray },
  row: { flexDirection: 'row', alignItems: 'center', gap: space.medium },
  texts: { flex: 1, gap: 2 },
  details: { ...text.label, color: colors.velor.bodyText },
  edit: { width: 38, height: 38, borderRadius: radius.pill },
});
