import type { Openings } from './opening';

export const tools: Openings = { ToolsHome: { shows: 'Pellino Analytics' } };
