export type AlertButton = { text: string; onPress?: () => void };

/** The system's own alert: outside the app's dialogs, closed only by its buttons. */
export type SystemAlert = {
  /** Without buttons it has a single one that only closes it. */
  show(title: string, message: string, buttons?: AlertButton[]): void;
};
