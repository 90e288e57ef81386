import './dateRules';

/** Yup with the app's own rules. Apart from the formats and settings, which the start needs and forms don't. */
export * from 'yup';
export * from './phoneRule';
export * from './priceRules';
