import { useCallback, useEffect, useRef, useState } from 'react';
import { useIsMounted } from '@/components/hooks';
import { sleep } from '@/core/events';
import { createLogger, logUnhandled } from '@/core/log';
import { useAppDispatch } from '@/state/hooks';
import { createSession, getPublishToken, sendFailedConnectionQualityTestMetrics } from './preCallActions';
import { createStatsSampler } from './statsSampler';

const LOG_TAG = 'StreamingQuality';
const TEST_MS = 20_000;

const logger = createLogger(LOG_TAG);

type Step =
  | { name: 'creating' | 'notCreated' }
  | { name: 'ready' | 'starting' | 'notStarted' | 'finished'; sessionId: string }
  | { name: 'testing'; sessionId: string; token: string };

export type QualityTest = ReturnType<typeof useQualityTest>;

export const useQualityTest = (isReported: boolean) => {
  const dispatch = useAppDispatch();
  const isMounted = useIsMounted();
  const [step, setStep] = useState<Step>({ name: 'creating' });
  const [sampler] = useState(createStatsSampler);
  const lastError = useRef<string>(null);

  const prepare = useCallback(() => {
    setStep({ name: 'creating' });
    dispatch(createSession()).then(
      ({ id }) => setStep({ name: 'ready', sessionId: id }),
      (error: Error) => {
        logger.error("Can't create OT session", error.message);
        setStep({ name: 'notCreated' });
      },
    );
  }, [dispatch]);
  useEffect(prepare, [prepare]);

  const report = (sessionId: string) => {
    const { video, audio } = sampler.stats.get();
    const metrics = {
      sessionId,
      videoBitRate: video.bitRate,
      videoLossPercent: video.packetsLostPercent,
      audioBitRate: audio.bitRate,
      audioLossPercent: audio.packetsLostPercent,
      error: lastError.current,
    };
    logger.info('Quality test completed', metrics);
    if (isReported) dispatch(sendFailedConnectionQualityTestMetrics(metrics)).catch(logUnhandled(LOG_TAG));
  };

  const run = async (sessionId: string) => {
    logger.trace('Quality test begin', { sessionId });
    sampler.reset();
    lastError.current = null;
    setStep({ name: 'starting', sessionId });
    const { token } = await dispatch(getPublishToken(sessionId));
    if (!isMounted()) return;
    setStep({ name: 'testing', sessionId, token });
    // Also when the screen is left meanwhile: what was measured until then still helps.
    await sleep(TEST_MS);
    setStep({ name: 'finished', sessionId });
    report(sessionId);
  };

  const start = () => {
    if (!('sessionId' in step)) return;
    run(step.sessionId).catch((error: unknown) => {
      logger.error("Can't start quality test", { error });
      setStep({ name: 'notStarted', sessionId: step.sessionId });
    });
  };

  const noteError = (source: string) => (event: unknown) => {
    lastError.current = JSON.stringify({ [source]: event }, null, 2);
  };

  return { step, sampler, prepare, start, noteError };
};
