import { StyleSheet, Text, View } from 'react-native';
import { Btn, BtnSecondary } from '@/components/buttons';
import { DatePicker } from '@/components/dates';
import { space, text } from '@/components/design';
import {
  ClearCross,
  Input,
  type InputProps,
  LabelText,
  lineFieldLook,
  TextArea,
  ValidationError,
} from '@/components/inputs';
import { ScreenContainer } from '@/components/layout';
import { UploadingProgressIndicator } from '@/components/screen-states';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { isPartnerExpert } from '@/state/activities';
import { getFeedbackRequest, getFeedbackVideoUploadingProgress } from '@/state/feedback';
import { useAppSelector } from '@/state/hooks';
import { dateFieldLook, FieldFault, formLook, RequestFailure } from '../formParts';
import { RiderHorseField } from '../RiderHorseField';
import { earliestDeadline, formatsList } from './feedbackForm';
import { UploadedVideoPreview } from './UploadedVideoPreview';
import { useFeedbackRequest } from './useFeedbackRequest';

export default function Feedback({ navigation, route }: ScreenProps<'Feedback'>) {
  const trainerId = route.params.trainer.id;
  const loading = useAppSelector((state) => getFeedbackRequest(state).loading);
  const error = useAppSelector((state) => getFeedbackRequest(state).error);
  const { form, pickVideo, submit } = useFeedbackRequest(trainerId);
  const { values, errors, touched, setFieldValue, setFieldTouched } = form;
  const { videoFile } = values;

  const line = (name: 'videoUrl' | 'phone' | 'email') => ({
    value: values[name],
    fault: touched[name] && errors[name],
    onChange: (typed: string) => setFieldValue(name, typed),
    onBlur: () => setFieldTouched(name),
  });
  const messageFault = touched.message && errors.message;

  if (loading) return <UploadProgress />;
  return (
    <ScreenContainer scrollable contentContainerStyle={formLook.form}>
      {error ? <RequestFailure text={t(error, { defaultValue: error })} /> : null}
      <DatePicker
        {...dateFieldLook}
        title={t('Feedback.FEEDBACK_LAST')}
        value={values.date}
        minDate={earliestDeadline()}
        onValueChange={(date) => date && setFieldValue('date', date)}
      />
      {!videoFile && <LineField {...line('videoUrl')} title={t('Feedback.LINK')} inputMode="url" />}
      <View style={styles.video}>
        <LabelText text={t(videoFile ? 'Feedback.VIDEO' : 'Feedback.OR')} />
        {videoFile ? (
          <UploadedVideoPreview
            videoFile={videoFile}
            onPlay={() => navigation.navigate('Video', { video: { url: videoFile.uri } })}
            onDelete={() => setFieldValue('videoFile', null)}
          />
        ) : (
          <BtnSecondary text={t('Feedback.UPLOAD_VIDEO')} onPress={pickVideo} />
        )}
        {videoFile && errors.videoFile ? (
          <ValidationError text={t(errors.videoFile, { formatsList, defaultValue: errors.videoFile })} />
        ) : null}
        <Text style={text.caption}>{`* ${t('Feedback.VIDEO_SIZE_LIMIT')}`}</Text>
      </View>
      <LineField
        {...line('phone')}
        title={t('Book.PHONE')}
        inputMode="tel"
        maxLength={15}
        onBlur={() => Promise.all([setFieldTouched('phone', true, false), setFieldValue('phone', values.phone.trim())])}
      />
      <LineField
        {...line('email')}
        title={t('General.EMAIL')}
        inputMode="email"
        onChange={(typed) => setFieldValue('email', typed.trim())}
      />
      {!isPartnerExpert(trainerId) && (
        <RiderHorseField horseId={values.horseId} onChange={(id) => setFieldValue('horseId', id)} />
      )}
      <View>
        <TextArea
          value={values.message}
          placeholder={t('Feedback.MESSAGE_TEMPLATE')}
          maxLength={1000}
          onChange={(typed) => setFieldValue('message', typed)}
          onBlur={() => setFieldTouched('message')}
          style={messageFault ? styles.invalid : undefined}
        />
        <FieldFault fault={messageFault} />
      </View>
      <Btn text={t('General.SEND')} onPress={submit} />
    </ScreenContainer>
  );
}

const UploadProgress = () => (
  <UploadingProgressIndicator
    headerText={t('Feedback.VIDEO_UPLOADING_MESSAGE')}
    progressData={useAppSelector(getFeedbackVideoUploadingProgress)}
  />
);

type LineProps = InputProps & { title: string; fault: string | false | undefined; onChange(typed: string): void };

const LineField = ({ title, fault, ...input }: LineProps) => (
  <View>
    <LabelText text={title} />
    <View>
      <Input
        {...input}
        accessibilityLabel={title}
        autoCorrect={false}
        style={[lineFieldLook.box, lineFieldLook.text, fault ? styles.invalid : undefined]}
      />
      <ClearCross field={title} onPress={() => input.onChange('')} />
    </View>
    <FieldFault fault={fault} />
  </View>
);

const styles = StyleSheet.create({
  video: { gap: space.small },
  invalid: { borderColor: colors.red, borderBottomColor: colors.red },
});
