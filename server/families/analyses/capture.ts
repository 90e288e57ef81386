/*
 * Takes an analysis from its creation to its video, by two ways. A source video is linked,
 * uploaded and reported, and then the analyser is started; a clip that the phone measured brings
 * its own metrics, at creation or with mark-ready. Both ways share awaitedFile, which newLink sets
 * and takeVideo turns into the video, so a link has to be asked for before an arrival can be
 * reported. The invitation to the next analysis is kept here too, and moves on with each new
 * analysis.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import type { FastifyRequest } from 'fastify';
import { analysesOpenTo, findAnalysis, ownAnalysis } from '../../database/analyses/access';
import type { Analysis, Metrics } from '../../database/analyses/records';
import { finishedAnalysis, samplePoster, unmeasured } from '../../database/analyses/samples';
import { localTimeOf } from '../../database/localTime';
import { day } from '../../database/time';
import { refuse } from '../../http/refusal';
import { originOf, signedIn, timeZoneOf } from '../../http/request';
import { Day, maybe, oneOf } from '../../http/schemas';
import type { Services } from '../../services';
import { base, Name, Pace, params, TrackingMode } from './schemas';

const timeBetweenAnalyses = 14 * day;

const Measured = Type.Record(Type.String(), Type.Unknown());

const NewAnalysis = Type.Object({
  name: Name,
  pace: Pace,
  trackingMode: TrackingMode,
  videoSource: oneOf('live', 'upload'),
  metrics: maybe(Measured),
  recordingDate: maybe(Day),
});

const linkRequest = { params, body: Type.Object({ contentType: Type.String() }) };
const withMode = Type.Object({ ...params.properties, trackingMode: TrackingMode });

const Video = Type.Object({
  contentType: Type.String(),
  fileSize: Type.String(),
  durationMillis: Type.Number({ minimum: 0 }),
  publicUrl: Type.String(),
});

type OfAnalysis = FastifyRequest<{ Params: { analysisId: string } }>;

/** From the start of an analysis to its video's arrival. Every report may come twice: the first answer can get lost. */
export const capture =
  ({ database, files, analyser }: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const own = (request: OfAnalysis) => ownAnalysis(database, request.params.analysisId, signedIn(request));

    // Overwrites the earlier date, so the 14 days count from the last creation or dismissal.
    const inviteLater = (request: FastifyRequest) => {
      const due = new Date(Date.now() + timeBetweenAnalyses).toISOString();
      database.records.analysisInvitations[signedIn(request).id] = due;
    };

    // An analysis awaits one file at a time. Asking again replaces the path and removes the former
    // file, so an upload to the older link no longer counts.
    const newLink = async (analysis: Analysis, contentType: string, request: FastifyRequest) => {
      const { uploadPath, filePath } = files.createUploadLink(contentType);
      const former = analysis.awaitedFile;
      analysis.awaitedFile = filePath;
      if (former) await files.remove(former);
      return { uploadUrl: originOf(request) + uploadPath, publicUrl: originOf(request) + filePath };
    };

    /** False when the analysis has its video already. */
    const takeVideo = async (analysis: Analysis, reportedMillis?: number) => {
      const path = analysis.awaitedFile;
      const hasArrived = path !== null && (await files.sizeOf(path)) !== null;
      // A reported length wins, even 0. The 0 for a file that has not arrived is never stored, as
      // such a report ends below.
      const durationMillis = reportedMillis ?? (hasArrived ? await files.videoMillisOf(path) : 0);
      // Both waits lie before this check. From here to the assignment nothing else can run, so of
      // two reports at the same time only one gets true.
      if (analysis.video) return false;
      if (!hasArrived) throw refuse(400, 'VIDEO_IS_MISSING');
      analysis.video = { path, durationMillis, poster: samplePoster(analysis.pace) };
      analysis.awaitedFile = null;
      return true;
    };

    /** A ride that the phone has measured only lacks its clip. One that it filmed alone is analysed as any video. */
    const refuseMeasured = ({ status, video }: Analysis) => {
      if (status === 'paid' && !video) throw refuse(400, 'INVALID_ANALYSIS_STATE');
    };

    // Metrics that were not sent keep their value from unmeasured, so the record has all fields of
    // its mode.
    const takeMetrics = (analysis: Analysis, metrics: Metrics) => {
      analysis.metrics = { ...unmeasured[analysis.trackingMode], ...metrics };
      analysis.status = 'paid';
    };

    // Analyses that others sent to the caller don't count, nor do those of horses.
    app.get(`${base}/rider/check-not-paid-analysis-v2`, async (request) => ({
      shouldShowTipsFirst: !analysesOpenTo(database, signedIn(request)).some(
        ({ ownerId, trackingMode }) => ownerId === signedIn(request).id && trackingMode === 'rider',
      ),
    }));

    app.get(`${base}/reminders/show-popup`, async (request) => {
      const due = database.records.analysisInvitations[signedIn(request).id];
      return { shouldShow: due !== undefined && Date.parse(due) <= Date.now() };
    });

    app.post(`${base}/reminders/show-popup`, async (request) => {
      inviteLater(request);
      return {};
    });

    app.post(`${base}/rider`, { schema: { body: NewAnalysis } }, async (request) => {
      const { name, pace, trackingMode, videoSource, metrics, recordingDate } = request.body;
      const analysis = finishedAnalysis({
        ownerId: signedIn(request).id,
        name,
        pace,
        trackingMode,
        videoSource,
        date: recordingDate ?? localTimeOf(Date.now(), timeZoneOf(request)).day,
        createdAt: new Date().toISOString(),
        status: 'waiting',
        metrics: unmeasured[trackingMode],
        video: null,
      });
      // Only a live clip can be finished at once. Metrics sent along with an upload are ignored,
      // and the analysis stays waiting.
      if (videoSource === 'live' && metrics) takeMetrics(analysis, metrics);
      database.records.rideAnalyses.push(analysis);
      inviteLater(request);
      return { analysisId: analysis.id };
    });

    app.post(`${base}/rider/:analysisId/source-video-upload`, { schema: linkRequest }, async (request) => {
      const analysis = own(request);
      refuseMeasured(analysis);
      const { uploadUrl } = await newLink(analysis, request.body.contentType, request);
      return { uploadUrl };
    });

    app.post(`${base}/rider/:analysisId/source-video-uploaded`, { schema: { params } }, async (request) => {
      const analysis = own(request);
      refuseMeasured(analysis);
      // A repeated report gets false, so the analyser is not started twice and the answer is the
      // same.
      if (await takeVideo(analysis)) analyser.start(analysis);
      return {};
    });

    app.post(`${base}/rider/:analysisId/analysis-video-upload`, { schema: linkRequest }, async (request) => {
      // The lookup comes first so that a deleted analysis gives the same invalid state as one that
      // has its video. For an existing one, own still refuses everybody but the owner.
      const analysis = findAnalysis(database, request.params.analysisId) && own(request);
      if (!analysis || analysis.video || analysis.videoSource !== 'live') throw refuse(400, 'INVALID_ANALYSIS_STATE');
      return newLink(analysis, request.body.contentType, request);
    });

    app.post(
      `${base}/:trackingMode/:analysisId/analysis-video-uploaded-v2`,
      { schema: { params: withMode, body: Type.Object({ analysisVideo: Video }) } },
      async (request) => {
        // A repeated report gets false as well, which needs no action here.
        await takeVideo(own(request), request.body.analysisVideo.durationMillis);
        return {};
      },
    );

    app.post(
      `${base}/:trackingMode/:analysisId/mark-ready`,
      { schema: { params: withMode, body: Type.Object({ metrics: Measured, videoMetadata: Video }) } },
      async (request) => {
        const analysis = own(request);
        const { metrics, videoMetadata } = request.body;
        // The metrics are taken only together with the video, so a second report can't replace
        // them.
        if (await takeVideo(analysis, videoMetadata.durationMillis)) takeMetrics(analysis, metrics);
        return {};
      },
    );
  };
