import { StyleSheet, Text, View } from 'react-native';
import { BookingService } from '@/activity/BookingService';
import { Btn } from '@/components/buttons/Btn';
import { BtnSecondary } from '@/components/buttons/BtnSecondary';
import { space, text } from '@/components/design';
import { ErrorScreen } from '@/components/screen-states/ErrorScreen';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { type ActivityRecord, ActivityStatus } from '@/core/api';
import { dateToYyyyMmDd, getToday } from '@/core/format';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors, font } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { getPaymentInvoiceStatusText } from '@/state/invoice';
import { Section, SectionLabels } from '../Section';
import { DetailsPage } from './DetailsPage';
import { EventProfileView } from './EventProfileView';
import { LessonRows } from './LessonRows';
import { useEventDetails } from './useEventDetails';

/** One booking of the trainer's calendar. */
export default function EventDetails(screen: ScreenProps<'EventDetails'>) {
  const { timeSlotId, routeName, isReversedBooking = false } = screen.route.params;
  const { activity, isGone, hasFailed, load, createInvoice } = useEventDetails(screen);
  if (isGone) return <ErrorScreen errorMessage={t('TrainingDiary.EVENT_DOES_NOT_EXIST')} />;
  if (hasFailed) return <ErrorScreen onTryAgain={load} />;
  if (!activity) return <LoadingScreen size="large" />;

  const { date, status, hasInvoice, invoiceStatus, riderMessage } = activity;
  const isAhead = dateToYyyyMmDd(date) >= getToday();
  const buttons = (isAhead || timeSlotId) && (
    <>
      {isAhead && <Answers activity={activity} isProposal={isReversedBooking} />}
      {!!timeSlotId && (
        <Btn
          text={t('Calendar.VIEW_TIME_SLOT')}
          onPress={() => screen.navigation.push('TimeSlotDetails', { id: timeSlotId, routeName })}
        />
      )}
      {!hasInvoice && status !== ActivityStatus.PENDING && (
        <Btn text={t('Activity.CREATE_INVOICE')} onPress={createInvoice} />
      )}
    </>
  );
  return (
    <DetailsPage buttons={buttons}>
      <EventProfileView activity={activity} />
      <LessonRows lesson={activity} />
      {!!invoiceStatus && (
        <Section sectionName={SectionLabels.INVOICE} sectionData={getPaymentInvoiceStatusText(invoiceStatus)} />
      )}
      {!!riderMessage && (
        <View style={styles.message}>
          <Text style={styles.messageTitle}>{t('Calendar.MESSAGE')}</Text>
          <Text selectable style={styles.messageText}>
            {riderMessage}
          </Text>
        </View>
      )}
    </DetailsPage>
  );
}

const Answers = ({ activity, isProposal }: { activity: ActivityRecord; isProposal: boolean }) => {
  const run = (operation: (booking: ActivityRecord) => Promise<boolean>) => () => {
    operation(activity).catch(logUnhandled('EventDetails'));
  };
  if (isProposal) return <BtnSecondary text={t('Activity.CANCEL')} onPress={run(BookingService.cancelActivity)} />;
  return (
    <>
      {activity.status === ActivityStatus.PENDING && (
        <Btn text={t('Calendar.ACCEPT')} onPress={run(BookingService.acceptActivity)} />
      )}
      <BtnSecondary text={t('Calendar.DENY_TRAINING')} onPress={run(BookingService.declineActivity)} />
    </>
  );
};

const styles = StyleSheet.create({
  message: { gap: space.xSmall, paddingTop: space.large },
  messageTitle: { ...text.label, fontFamily: font.BOLD, color: colors.black },
  messageText: { ...text.body, color: colors.slateGray },
});
