export { BankItem, type BankItemProps } from './BankItem';
export { CardComponent, type CardComponentProps } from './CardComponent';
export { ChatIcon, type ChatIconProps } from './ChatIcon';
export { FormattedText, type FormattedTextProps } from './FormattedText';
export { Note, type NoteProps } from './Note';
export { ReadMore, type ReadMoreProps } from './ReadMore';
