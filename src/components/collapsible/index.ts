export { Collapsible } from './Collapsible';
export { FastCollapsible } from './FastCollapsible';
export { useAccordion } from './useAccordion';
