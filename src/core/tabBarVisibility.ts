import { createEventEmitter } from './events';

/** Points above the bottom safe-area inset. */
export const TAB_BAR_CONTENT_HEIGHT = 55;

const changes = createEventEmitter<boolean>();
let visible = false;

/** Whether the tab bar is shown, for code that isn't part of it. Only the tab bar reports. */
export const TabBarVisibility = {
  get isVisible() {
    return visible;
  },
  onVisibilityChange: (next: boolean) => {
    visible = next;
    changes.emitEvent(next);
  },
  addVisibilityChangeListener: (listener: (visible: boolean) => void) => ({ remove: changes.addListener(listener) }),
};
