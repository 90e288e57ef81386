export { UsersSearchForm } from './UsersSearchForm';
