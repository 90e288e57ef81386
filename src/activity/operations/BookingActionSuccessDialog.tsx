import type { ComponentProps } from 'react';
import { PopupMessage } from '@/components/dialogs';

export type SuccessTexts = Omit<ComponentProps<typeof PopupMessage>, 'onClose'>;

export const BookingActionSuccessDialog = ({ onResolve, ...texts }: SuccessTexts & { onResolve(): void }) => (
  <PopupMessage {...texts} onClose={() => onResolve()} />
);
