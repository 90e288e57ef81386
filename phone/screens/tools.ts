import type { Openings } from './opening';

export const tools: Openings = { FeedHome: { shows: 'Analyse Now!' }, ToolsHome: { shows: 'Pellino Analytics' } };
