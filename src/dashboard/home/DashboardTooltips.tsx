import { useState } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { DisabledTooltip } from '@/components/toasts/DisabledTooltip';
import { type TextKey, t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors, size } from '@/core/theme';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getFullProfile, isTrainer, updateUserDataSilently } from '@/state/profile';

const INSET = size.isSmall ? 0 : 50;

const TOOLTIPS: { text: TextKey; place: ViewStyle }[] = [
  { text: 'PremiumCRM.NEXT_SESSION_DESCRIPTION', place: { top: 65, left: INSET } },
  { text: 'PremiumCRM.MY_STUDENTS_DESCRIPTION', place: { top: 190, left: INSET } },
  { text: 'PremiumCRM.CALENDAR_DESCRIPTION', place: { top: 310, left: INSET } },
  { text: 'PremiumCRM.PAYMENTS_DESCRIPION', place: { top: 410, right: INSET } },
  { text: 'PremiumCRM.SESSIONS_DESCRIPTION', place: { top: 520, left: INSET } },
  { text: 'PremiumCRM.REVENUE_DESCRIPTION', place: { top: 600, right: Math.min(INSET, 30) } },
];

/** Explains the six blocks, until the trainer closes them for good. */
export const DashboardTooltips = () => {
  const dispatch = useAppDispatch();
  const isNew = useAppSelector((state) => isTrainer(state) && !getFullProfile(state)?.onboardedCrm);
  const [showOnboarding, setShowOnboarding] = useState(true);
  if (!isNew || !showOnboarding) return null;

  const tooltipClick = () => {
    dispatch(updateUserDataSilently({ onboardedCrm: true })).catch(logUnhandled('Dashboard'));
    setShowOnboarding(false);
  };
  return (
    <View style={styles.layer}>
      <Btn
        text={t('PremiumCRM.CLOSE_TOOLTIPS')}
        onPress={tooltipClick}
        style={styles.close}
        textStyle={styles.closeText}
      />
      {TOOLTIPS.map(({ text, place }) => (
        <DisabledTooltip
          key={text}
          tooltipText={t(text)}
          positionPointer="top"
          styleContainer={place}
          stylePointer={'left' in place ? styles.pointerLeft : styles.pointerRight}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  layer: { position: 'absolute', top: 0, bottom: 0, left: 10, right: 10, pointerEvents: 'box-none' },
  close: { marginTop: 6, backgroundColor: colors.softOrange },
  closeText: { color: colors.white },
  pointerLeft: { alignSelf: 'flex-start', marginLeft: 20 },
  pointerRight: { alignSelf: 'flex-end', marginRight: 20 },
});
