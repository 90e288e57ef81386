export { DisabledTooltip } from './DisabledTooltip';
export { ToastView } from './ToastView';
export { Tooltip } from './Tooltip';
export { TrainerAddedPopup } from './TrainerAddedPopup';
export { UpdateAppPopup } from './UpdateAppPopup';
