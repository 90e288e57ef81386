import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { BtnSecondary, Touchable } from '@/components/buttons';
import { radius, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { DraggableHeader, DragHandle, FullScreenOverlay } from '@/components/marnfeld';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { ManageHorsesList, type ManageHorsesListProps } from './ManageHorsesList';
import { dropShadow } from './sheetLook';

type HeaderProps = {
  onShareSelectedHorsePress?: () => void;
  onViewSelectedHorseDailyFeedsPress?: () => void;
  onDeleteSelectedHorses?: () => void;
  isSelectedHorseShared: boolean;
};

export type ManageHorsesSheetProps = HeaderProps & ManageHorsesListProps & { onHide(): void };

export const ManageHorsesSheet = ({ onHide, ...props }: ManageHorsesSheetProps) => (
  <FullScreenOverlay onCancel={onHide}>
    <DraggableHeader style={styles.dragArea}>
      <DragHandle />
      <Header {...props} />
    </DraggableHeader>
    <ManageHorsesList {...props} />
    <View style={styles.close}>
      <BtnSecondary text={t('General.CLOSE')} onPress={onHide} />
    </View>
  </FullScreenOverlay>
);

const Header = (props: HeaderProps) => (
  <View style={styles.header}>
    <ControlButton
      label={t(props.isSelectedHorseShared ? 'TrainingDiary.MANAGE_TEAM_LABEL' : 'TrainingDiary.INVITE_TEAM_LABEL')}
      icon={<ColorfulSvg.UserGroupsPlus width={27} height={27} style={styles.icon} />}
      onPress={props.onShareSelectedHorsePress}
    />
    <ControlButton
      label={t('TrainingDiary.DAILY_FEED_LABEL')}
      icon={<ColorfulSvg.Carrot width={24} height={24} style={styles.icon} />}
      onPress={props.onViewSelectedHorseDailyFeedsPress}
    />
    <ControlButton
      label={t('TrainingDiary.DELETE_HORSE_LABEL')}
      icon={<ColorfulSvg.TrashCan width={20} height={20} style={styles.icon} />}
      onPress={props.onDeleteSelectedHorses}
    />
  </View>
);

const ControlButton = ({ label, icon, onPress }: { label: string; icon: ReactNode; onPress?: () => void }) => (
  <Touchable onPress={onPress} disabled={!onPress} style={styles.control}>
    <View style={[styles.circle, !onPress && styles.disabledCircle]}>{icon}</View>
    <Text style={[styles.label, !onPress && styles.disabledLabel]}>{label}</Text>
  </Touchable>
);

const styles = StyleSheet.create({
  dragArea: { paddingTop: 4 },
  header: { flexDirection: 'row', padding: 20, backgroundColor: colors.white },
  control: { flex: 1, alignItems: 'center', gap: 8 },
  circle: {
    ...dropShadow,
    width: 55,
    height: 55,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.tovanikGreen,
  },
  disabledCircle: { backgroundColor: colors.paleGray },
  icon: { color: colors.white },
  label: { ...text.label, fontFamily: font.BOLD, color: colors.richBlack, textAlign: 'center' },
  disabledLabel: { color: colors.paleGray },
  close: { marginHorizontal: 16, marginVertical: 8 },
});
