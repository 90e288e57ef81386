export { Autocomplete, type AutocompleteProps } from './Autocomplete';
export { AutoExpandingTextInput, type AutoExpandingTextInputProps } from './AutoExpandingTextInput';
export { Competences, type CompetencesProps } from './Competences';
export { EmailExist, type EmailExistHandle, type EmailExistProps } from './EmailExist';
export { FastField, type FastFieldProps } from './FastField';
export { Input, type InputProps } from './Input';
export { PasswordInput, type PasswordInputProps } from './PasswordInput';
export { type SavedChangesGuard, useSavedChanges } from './useSavedChanges';
export { ValidationError, type ValidationErrorProps } from './ValidationError';
