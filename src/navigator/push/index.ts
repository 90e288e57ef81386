export { NotificationRationaleModal } from './NotificationRationaleModal';
export { Notifications } from './Notifications';
export { NotificationsSwitcher } from './NotificationsSwitcher';
export { NotNowModal, NotNowModalScheduler } from './NotNowModal';
export { PermissionRationaleModal, type PermissionRationaleModalProps } from './PermissionRationaleModal';
