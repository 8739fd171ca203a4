export { EmbeddedPage } from './EmbeddedPage';
