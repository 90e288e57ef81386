export { Autocomplete } from './Autocomplete';
export { AutoExpandingTextInput } from './AutoExpandingTextInput';
export { Competences } from './Competences';
export { EmailExist, type EmailExistHandle } from './EmailExist';
export { FastField, type FastFieldProps } from './FastField';
export { Input, type InputProps } from './Input';
export { PasswordInput } from './PasswordInput';
export { useSavedChanges } from './useSavedChanges';
export { ValidationError } from './ValidationError';
