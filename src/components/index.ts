export * from './buttons';
export * from './collapsible';
export * from './dialogs';
export * from './header';
export * from './layout';
export * from './marnfeld';
export * from './screen-states';
export * from './toasts';
