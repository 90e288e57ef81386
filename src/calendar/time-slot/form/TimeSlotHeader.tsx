import { mdiInformationOutline } from '@mdi/js';
import { memo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { Header } from '@/components/header';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import { calendarInfoStatus } from '@/state/session';
import { SchedulePopup } from './SchedulePopup';

/** The explanation opens by itself until the trainer has acknowledged it. */
export const TimeSlotHeader = memo(function TimeSlotHeader({ isEdit }: { isEdit: boolean }) {
  const isAcknowledged = useAppSelector(({ shared }) => calendarInfoStatus(shared));
  const [isExplaining, setExplaining] = useState(!isAcknowledged);
  return (
    <>
      <Header title={t(isEdit ? 'Calendar.EDIT_TIME_SLOT' : 'Calendar.NEW_TIME_SLOT')} backArrow>
        <IconButton
          path={mdiInformationOutline}
          size={24}
          color={colors.white}
          accessibilityLabel={t('Calendar.INFO')}
          onPress={() => setExplaining(true)}
          style={styles.info}
        />
      </Header>
      {isExplaining && <SchedulePopup onPress={() => setExplaining(false)} />}
    </>
  );
});

const styles = StyleSheet.create({ info: { height: 40, marginRight: -10 } });
