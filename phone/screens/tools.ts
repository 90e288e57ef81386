import type { Openings } from './opening';

export const tools: Openings = { FeedHome: { shows: 'My achievements' }, ToolsHome: { shows: 'Pellino Analytics' } };
