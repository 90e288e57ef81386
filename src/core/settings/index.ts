export * from './account';
export * from './constants';
export * from './countries';
export * from './platform';
export { SpecialAccounts, settings } from './settings';
export { webAddresses } from './webAddresses';
