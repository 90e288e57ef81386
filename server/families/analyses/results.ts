/*
 * Reads, changes and deletes one analysis, and gives the analyses that a horse's can be compared
 * with. Each route first fetches the analysis through a finder that also checks access: reading
 * and setting the horse are open to more people than the owner, the rest is the owner's alone. The
 * reference analysis is built anew for each request and is never among the records.
 */
import type { FastifyPluginAsyncTypebox } from '@fastify/type-provider-typebox';
import { Type } from '@sinclair/typebox';
import { analysesOpenTo, analysisFor, isFinished, ownAnalysis, removeAnalyses } from '../../database/analyses/access';
import type { Analysis, Pace as AnalysisPace } from '../../database/analyses/records';
import { finishedAnalysis, sampleHorse } from '../../database/analyses/samples';
import { analysisResults, comparisonAnalysis } from '../../database/analyses/views';
import { horseFor } from '../../database/horses/access';
import { readerOf } from '../../http/reader';
import { refuse } from '../../http/refusal';
import { anonymous, originOf, signedIn } from '../../http/request';
import { Day, maybe } from '../../http/schemas';
import type { Services } from '../../services';
import { base, Name, Pace, params } from './schemas';

const Changes = Type.Object({ name: Type.Optional(Name), date: Type.Optional(Day), horseId: maybe(Type.String()) });

/**
 * The id follows from the pace, so trot gives reference-trot each time and a caller can recognise
 * it.
 */
const referenceAnalysis = (pace: AnalysisPace) =>
  finishedAnalysis({
    id: `reference-${pace}`,
    ownerId: '',
    name: 'Tovanik',
    date: '2024-01-01',
    trackingMode: 'horse',
    pace,
    metrics: sampleHorse(pace, 1, 0),
  });

/** One analysis, and those that a horse's can be compared with. */
export const results =
  (services: Services): FastifyPluginAsyncTypebox =>
  async (app) => {
    const { database } = services;
    const path = `${base}/rider/:analysisId` as const;

    /** The horse is one of the rider's, whoever sets it. */
    const checkHorse = ({ ownerId, sharedWithId }: Analysis, horseId: string) => {
      // For an analysis that was sent to a student the rider is that student, otherwise the owner.
      // A trainer therefore picks from the student's horses, not from the trainer's own.
      const rider = database.account(sharedWithId ?? ownerId);
      if (!rider) throw refuse(403, 'NOT_YOUR_HORSE');
      horseFor(database, horseId, rider);
    };

    app.get(path, { schema: { params } }, async (request) => {
      const analysis = analysisFor(database, request.params.analysisId, signedIn(request));
      // Access is checked first, so only those who may see the analysis learn that it is not
      // finished.
      if (!isFinished(analysis)) throw refuse(409, 'INVALID_ANALYSIS_STATE');
      return { analysisResults: analysisResults(database, analysis, readerOf(request)) };
    });

    app.patch(path, { schema: { params, body: Changes } }, async (request) => {
      const { name, date, horseId } = request.body;
      // The horse alone may also be set by the student. As soon as a name or a date comes with it,
      // the whole change needs the owner.
      const find = name === undefined && date === undefined ? analysisFor : ownAnalysis;
      const analysis = find(database, request.params.analysisId, signedIn(request));
      // This stands before the first assignment, so a refused horse leaves the name and date
      // unchanged too. A null needs no check: it takes the horse away, while an absent horseId
      // leaves it as it is.
      if (horseId) checkHorse(analysis, horseId);
      if (horseId !== undefined) analysis.horseId = horseId;
      analysis.name = name?.trim() ?? analysis.name;
      analysis.date = date ?? analysis.date;
      return {};
    });

    app.delete(path, { schema: { params } }, async (request) => {
      // Needs all services and not just the database, because the analysis's video goes with it.
      await removeAnalyses(services, [ownAnalysis(database, request.params.analysisId, signedIn(request))]);
      return {};
    });

    // Open without signing in, so the view gets only the origin of the request and no reader.
    app.get(
      `${base}/horse/comparisons/tovanik`,
      { ...anonymous, schema: { querystring: Type.Object({ pace: Pace }) } },
      async (request) => ({
        analyses: [comparisonAnalysis(database, referenceAnalysis(request.query.pace), { origin: originOf(request) })],
      }),
    );

    // Includes the horse analyses that others have sent to the caller, not just the caller's own.
    app.get(`${base}/horse/comparisons/my`, async (request) => ({
      analyses: analysesOpenTo(database, signedIn(request))
        .filter((analysis) => isFinished(analysis) && analysis.trackingMode === 'horse')
        .map((analysis) => comparisonAnalysis(database, analysis, readerOf(request))),
    }));
  };
