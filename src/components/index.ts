export * from './dialogs';
export * from './screen-states';
