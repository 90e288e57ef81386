import { findAnalysis } from '../database/analyses/access';
import type { Analysis } from '../database/analyses/records';
import { sampleMetrics } from '../database/analyses/samples';
import type { Database } from '../database/database';
import type { Settings } from '../settings';
import type { Documents } from './documents';
import type { Push } from './push';

const statuses = 'analysesStatuses';
const steps = 6;
const readyTitle = { en: 'Your analysis is ready', sv: 'Din analys är klar' };

/** Plays the service that measures a video: it looks at none, and ends with sample figures. */
export class Analyser {
  private readonly timers = new Map<string, NodeJS.Timeout>();

  constructor(
    private readonly database: Database,
    private readonly documents: Documents,
    private readonly push: Push,
    private readonly settings: Settings,
  ) {}

  start(analysis: Analysis): void {
    analysis.status = 'analyzing';
    this.documents.write(statuses, analysis.id, { userId: analysis.ownerId });
    const startedAt = Date.now();
    let step = 0;
    const goOn = () => {
      step += 1;
      this.report(analysis.id, step / steps, startedAt);
    };
    this.timers.set(analysis.id, setInterval(goOn, (this.settings.analysisSeconds * 1000) / steps));
  }

  /** What was under way when the server last ended. */
  resume(): void {
    for (const analysis of this.database.records.rideAnalyses) {
      if (analysis.status === 'analyzing') this.start(analysis);
    }
  }

  report(analysisId: string, progress: number, startedAt: number): void {
    const analysis = findAnalysis(this.database, analysisId);
    if (!analysis || progress >= 1) this.halt(analysisId);
    if (!analysis) return;
    // Before the document says so: the app loads its list once on that word.
    if (progress >= 1) this.finish(analysis);
    const analysisStep = { progress, startTimestamp: { $timestamp: startedAt } };
    this.documents.write(statuses, analysisId, { userId: analysis.ownerId, analysisStep });
    if (progress >= 1) this.tellOwner(analysis);
  }

  halt(analysisId: string): void {
    clearInterval(this.timers.get(analysisId));
    this.timers.delete(analysisId);
  }

  forget(analysisId: string): void {
    this.halt(analysisId);
    this.documents.remove(statuses, analysisId);
  }

  close(): void {
    for (const id of this.timers.keys()) this.halt(id);
  }

  private finish(analysis: Analysis): void {
    const seed = this.database.records.rideAnalyses.indexOf(analysis);
    const metrics = sampleMetrics(analysis.trackingMode, analysis.pace, 0.75, seed);
    const totalTimeSeconds = (analysis.video?.durationMillis ?? 0) / 1000;
    analysis.metrics = analysis.trackingMode === 'horse' ? { ...metrics, totalTimeSeconds } : metrics;
    analysis.status = 'paid';
  }

  private tellOwner({ id, ownerId, name }: Analysis): void {
    const owner = this.database.account(ownerId);
    if (!owner) return;
    this.push.sendToUser(owner, {
      title: readyTitle[owner.language],
      body: name,
      additionalData: { analysisId: id },
      launchURL: 'tovanik://korvane-analytics/list',
    });
  }
}
