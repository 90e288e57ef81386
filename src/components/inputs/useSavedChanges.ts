import { useUnsavedChanges } from '@/components/dialogs/useUnsavedChanges';

type SavedChangesGuard = {
  checkIfSafeToLeave(): boolean;
  /** True when the screen may be closed; it may save before it says so. */
  checkIfUserWantsToLeave(): Promise<boolean>;
};

/** Asks before a form with unsaved changes is closed. */
export const useSavedChanges = ({ checkIfSafeToLeave, checkIfUserWantsToLeave }: SavedChangesGuard) =>
  useUnsavedChanges({ checkIfHaveUnsavedChanges: () => !checkIfSafeToLeave(), checkIfUserWantsToLeave });
