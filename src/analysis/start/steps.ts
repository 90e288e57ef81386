export { TrackingTipsOverlay } from '../tips/TrackingTipsOverlay';
export { SelectPaceOverlay } from './SelectPaceOverlay';
export { SelectHorseVideoSourceOverlay, SelectVideoSourceOverlay } from './sourceOverlays';
export { uploadVideo } from './uploadVideo';
