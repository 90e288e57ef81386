export { Collapsible, type CollapsibleProps } from './Collapsible';
export { FastCollapsible, type FastCollapsibleProps } from './FastCollapsible';
