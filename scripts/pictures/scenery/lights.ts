import { silhouette } from '../../../src/core/horse-figure/coats';

/** A narrow palette: the sky from its top down, and the land from the farthest hills to the ground under the hooves. */
export const lights = {
  dawn: {
    sky: ['#0f403e', '#2f7068', '#7a9a80', '#e0b487', '#f9d7a6'],
    sun: '#fff6e2',
    glow: '#ffd9a3',
    mist: '#fadebe',
    land: ['#a3ab8c', '#759684', '#487a6f', '#0a2c2b'],
    foreground: ['#123c39', '#061f1e'],
    figure: silhouette('#082726', '#1c4a46', '#2d5f59'),
  },
  day: {
    sky: ['#6fb9b8', '#97cfc8', '#c3e4d8', '#eaf1da', '#fbf3d5'],
    sun: '#fffdf3',
    glow: '#fff6d6',
    mist: '#f6f6de',
    land: ['#b4d6bd', '#8bc0a2', '#5ba184', '#1f6a5a'],
    foreground: ['#33806b', '#124a42'],
    figure: silhouette('#0d3a36', '#2a6459', '#4c8677'),
  },
  arena: {
    sky: ['#b96a55', '#dd8f68', '#f0b27e', '#f9d29d', '#fde8c0'],
    sun: '#fffaea',
    glow: '#fff0c8',
    mist: '#fde6c0',
    land: ['#e6b78c', '#c99c7c', '#96826c', '#3a3c35'],
    foreground: ['#5a5142', '#1c2c2a'],
    figure: silhouette('#162b2a', '#3f4d45', '#5c6454'),
  },
  winter: {
    sky: ['#3f6478', '#6d90a0', '#a9bcc2', '#e5d3ca', '#fbe6d2'],
    sun: '#fffaf0',
    glow: '#ffe9d2',
    mist: '#ffffff',
    land: ['#aebfc8', '#8ca6b3', '#5f8490', '#eef4f5'],
    foreground: ['#dbe6ea', '#c3d4dc'],
    figure: silhouette('#12303a', '#35555f', '#4a6c76'),
  },
} as const;

export type Light = (typeof lights)[keyof typeof lights];
