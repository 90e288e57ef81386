export { allArchives, deleteArchive } from './archives';
