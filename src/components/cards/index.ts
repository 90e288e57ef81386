export { BankItem } from './BankItem';
export { CardComponent } from './CardComponent';
export { ChatIcon } from './ChatIcon';
export { FormattedText } from './FormattedText';
export { Note } from './Note';
export { ReadMore } from './ReadMore';
