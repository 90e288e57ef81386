import { shape } from '@/components/icons/drawing';
import { canter, mixed, trot, walk } from './pacePaths';

export const WalkIcon = shape({ path: walk });
const TrotIcon = shape({ path: trot });
const CanterIcon = shape({ path: canter });
const MixedIcon = shape({ path: mixed });

export const paceIcons = { walk: WalkIcon, trot: TrotIcon, canter: CanterIcon, mixed: MixedIcon };
