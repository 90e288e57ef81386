/*
 * Tells a rider's app which onboarding steps are behind them and stores which features they
 * picked. Both routes go through signedInRider, and the answers are kept apart from the account,
 * under the rider's id.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { signedInRider } from '../http/request';
import type { Services } from '../services';

/**
 * All six answers are required, so a stored record is complete.
 */
const FeaturesOfInterest = Type.Object({
  logPlanActivities: Type.Boolean(),
  gpsTracking: Type.Boolean(),
  korvaneAnalytics: Type.Boolean(),
  digitalTraining: Type.Boolean(),
  gatherKnowledge: Type.Boolean(),
  moreHorseInfo: Type.Boolean(),
});

export const onboarding =
  ({ database }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    app.get('/onboarding/rider-onboarding-info', async (request) => {
      const { hasPassedOnboardingQuestionary, skipKorvaneAnalyticsSlide } = signedInRider(request);
      return { hasPassedOnboardingQuestionary, skipKorvaneAnalyticsSlide };
    });

    app.post('/onboarding/features-of-interest', { schema: { body: FeaturesOfInterest } }, async (request) => {
      // Answering again replaces the whole earlier choice.
      database.records.featuresOfInterest[signedInRider(request).id] = request.body;
      return {};
    });
  };
