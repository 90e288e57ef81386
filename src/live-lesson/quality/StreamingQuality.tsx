import { mdiSpeedometer } from '@mdi/js';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { OkCancelMessageDialog } from '@/components/dialogs';
import { Icon } from '@/components/icons';
import { TovanikActivityIndicator } from '@/components/screen-states';
import { AlertText } from '@/components/screen-states/AlertText';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { Publisher, Subscriber } from '@/platform/live-video';
import { LiveSession } from '../session/LiveSession';
import { useLiveSession } from '../session/useLiveSession';
import { QualityResults } from './QualityResults';
import { TEST_STREAM } from './testStream';
import { type QualityTest, useQualityTest } from './useQualityTest';

const PUBLISHED = { ...TEST_STREAM, publishAudio: true, cameraPosition: 'back' } as const;

export default function StreamingQuality({ route }: ScreenProps<'StreamingQuality'>) {
  const afterStreamingError = route.params?.afterStreamingError === true;
  const test = useQualityTest(afterStreamingError);
  const { step } = test;
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      {step.name === 'testing' || step.name === 'finished' ? (
        <QualityResults sampler={test.sampler} />
      ) : (
        <View style={styles.emblem}>
          <Icon path={mdiSpeedometer} size={72} color={colors.deepGreen} />
        </View>
      )}
      {afterStreamingError && step.name === 'finished' && (
        <Text style={styles.thanks}>{t('Streaming.TEST_AFTER_ERROR_IS_FINISHED')}</Text>
      )}
      {(step.name === 'notCreated' || step.name === 'notStarted') && (
        <AlertText style={styles.failure}>{t('General.SERVER_ERROR')}</AlertText>
      )}
      <NextStep test={test} />
      {step.name === 'testing' && <TestSession sessionId={step.sessionId} token={step.token} test={test} />}
    </ScrollView>
  );
}

const NextStep = ({ test: { step, prepare, start } }: { test: QualityTest }) => {
  const [isAsking, setAsking] = useState(false);
  if (step.name === 'creating' || step.name === 'starting' || step.name === 'testing') {
    return <TovanikActivityIndicator size="large" style={styles.spinner} />;
  }
  if (step.name === 'notCreated') return <Btn text={t('General.TRY_AGAIN')} onPress={prepare} />;
  return (
    <>
      <Btn text="Start" onPress={() => setAsking(true)} />
      {isAsking && (
        <OkCancelMessageDialog
          titleText={t('Streaming.STREAMING_QUALITY_HEADER')}
          messageText={t('Streaming.QUALITY_TESTER_DESCRIPTION')}
          showCancelButton
          onCancel={() => setAsking(false)}
          onOk={() => {
            setAsking(false);
            start();
          }}
        />
      )}
    </>
  );
};

type SessionProps = { sessionId: string; token: string; test: QualityTest };

const TestSession = ({ test: { sampler, noteError }, ...access }: SessionProps) => (
  <LiveSession session={useLiveSession()} {...access} style={styles.unseen}>
    <Publisher
      properties={PUBLISHED}
      eventHandlers={{ error: noteError('publisherError'), otrnError: noteError('otrnPublisherError') }}
      style={styles.unseen}
    />
    <Subscriber
      subscribeToSelf
      eventHandlers={{
        audioNetworkStats: sampler.audioNetworkStats,
        videoNetworkStats: sampler.videoNetworkStats,
        error: noteError('subscriberError'),
        otrnError: noteError('otrnSubscriberError'),
      }}
    />
  </LiveSession>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.whiteSmoke },
  content: { gap: space.large, padding: space.large },
  emblem: {
    alignSelf: 'center',
    marginVertical: space.xxLarge,
    padding: space.xxLarge,
    borderRadius: radius.pill,
    backgroundColor: colors.lightBlueGray,
  },
  thanks: { ...text.subtitle, textAlign: 'center' },
  failure: { ...text.body, textAlign: 'center' },
  spinner: { alignSelf: 'center' },
  unseen: { width: 0, height: 0 },
});
