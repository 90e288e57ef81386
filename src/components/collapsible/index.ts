export { Collapsible } from './Collapsible';
export { FastCollapsible } from './FastCollapsible';
