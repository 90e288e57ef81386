export { DisabledTooltip, type DisabledTooltipProps } from './DisabledTooltip';
export { ToastView, type ToastViewProps } from './ToastView';
export { Tooltip, type TooltipProps } from './Tooltip';
export { TrainerAddedPopup } from './TrainerAddedPopup';
export { UpdateAppPopup } from './UpdateAppPopup';
