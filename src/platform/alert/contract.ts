export type AlertButton = { text: string; onPress?: () => void };

/** The system's own alert: outside the app's dialogs, closed only by its buttons. */
export type SystemAlert = {
  show(title: string, message: string, buttons: AlertButton[]): void;
};
