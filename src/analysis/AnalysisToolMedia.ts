import { webAddresses } from '@/core/settings';
import { mediaBlurhashes } from './mediaBlurhashes';

const withSketch = (path: string) => ({
  URL: `${webAddresses.assets}/assets/${path}`,
  BLURHASH: mediaBlurhashes[path],
});

export type ToolMedium = ReturnType<typeof withSketch>;

export const AnalysisToolMedia = {
  VELOR_TOOL: withSketch('velor/velor-tool.mp4'),
  VELOR_HALF: withSketch('velor/velor-half.mp4'),
  TORMI_TOOL: withSketch('velor/tormi-tool.mp4'),
  TORMI_HALF: withSketch('velor/tormi-half.mp4'),
  HORSE_TIP: withSketch('velor/horse-track-tip.jpg'),
  UNASSIGNED_HORSE: withSketch('diary/blurry-horse.png'),
};
