import type { ComponentType } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { space, text } from '@/components/design';
import { ColorfulSvg, type DrawingProps } from '@/components/icons';
import { FadeInAnimation } from '@/components/layout';
import { TrainingTypeIds } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { getStore } from '@/state/getStore';
import { useAppSelector } from '@/state/hooks';
import { getMyHorsesByIds, getSelectedHorsesIds } from '@/state/training-diary';
import { HorseEventCalendar } from '../HorseEventCalendar';

const shortcuts = [
  { title: 'FARRIER', icon: ColorfulSvg.Horseshoe, trainingTypeId: TrainingTypeIds.FARRIER },
  { title: 'VETERINARY', icon: ColorfulSvg.DoctorMale, trainingTypeId: TrainingTypeIds.VETERINARY },
  { title: 'DENTIST', icon: ColorfulSvg.Tooth, trainingTypeId: TrainingTypeIds.DENTIST },
  { title: 'VACCINATION', icon: ColorfulSvg.Syringe, trainingTypeId: TrainingTypeIds.VACCINATION },
  { title: 'ADD_NEW', icon: ColorfulSvg.Ellipsis, trainingTypeId: undefined },
] as const;

const createReminder = ({ title, trainingTypeId }: (typeof shortcuts)[number]) => {
  trackDiaryEvent('d_home_reminders_create_press', { trainingTypeId, reminderName: title.toLowerCase() });
  const state = getStore().getState();
  HorseEventCalendar.goToCreateReminder(getMyHorsesByIds(getSelectedHorsesIds(state) ?? [])(state), trainingTypeId);
};

export const RemindersTab = () => {
  const hasSelection = useAppSelector((state) => Boolean(getSelectedHorsesIds(state)?.length));
  return (
    <FadeInAnimation style={styles.tab}>
      {hasSelection ? (
        shortcuts.map((shortcut) => (
          <ReminderItem
            key={shortcut.title}
            IconComponent={shortcut.icon}
            titleText={t(`TrainingDiary.REMINDERS.${shortcut.title}`)}
            drawPlusInstead={shortcut.trainingTypeId === undefined}
            onPress={() => createReminder(shortcut)}
          />
        ))
      ) : (
        <Text style={styles.prompt}>{t('TrainingDiary.REMINDERS.SELECT_HORSE')}</Text>
      )}
    </FadeInAnimation>
  );
};

type ItemProps = {
  IconComponent: ComponentType<DrawingProps>;
  titleText: string;
  onPress: () => void;
  drawPlusInstead?: boolean;
};

const ReminderItem = ({ IconComponent, titleText, onPress, drawPlusInstead }: ItemProps) => {
  const Sign = drawPlusInstead ? ColorfulSvg.Add : ColorfulSvg.ArrowTip.Right;
  return (
    <Touchable onPress={onPress} activeOpacity={0.8} style={styles.item}>
      <View style={styles.circle}>
        <View style={styles.rightHalf} />
        <IconComponent style={styles.icon} />
      </View>
      <Text style={styles.title}>{titleText}</Text>
      <Sign style={styles.sign} />
    </Touchable>
  );
};

const CIRCLE = 66;
const LINE = 2;
const outline = { borderWidth: LINE, borderColor: '#F1F6F6' };

const styles = StyleSheet.create({
  tab: { gap: 6, padding: space.large },
  prompt: { ...text.body, marginVertical: space.xxLarge, color: colors.slateGray, textAlign: 'center' },
  item: {
    ...outline,
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.large,
    paddingRight: space.large,
    borderRadius: CIRCLE / 2,
  },
  circle: { width: CIRCLE, height: CIRCLE, margin: -LINE, alignItems: 'center', justifyContent: 'center' },
  // The row's own border is the left half.
  rightHalf: {
    ...outline,
    ...StyleSheet.absoluteFill,
    left: CIRCLE / 2,
    borderLeftWidth: 0,
    borderTopRightRadius: CIRCLE / 2,
    borderBottomRightRadius: CIRCLE / 2,
  },
  icon: { width: 28, height: 28, color: colors.tovanikGreen },
  title: { ...text.body, flex: 1, fontSize: font.xNormal },
  sign: { color: colors.tovanikGreen },
});
