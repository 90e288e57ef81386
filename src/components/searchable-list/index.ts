export {
  BaseSearchableListScreen,
  type SearchableListParams,
  type SearchableListScreenProps,
} from './BaseSearchableListScreen';
export { horseScreenStyles } from './horseScreenStyles';
export type { ListSection } from './listSections';
export { mostUsedThenAll } from './listSections';
export { withHorseCreationParams } from './withHorseCreationParams';
