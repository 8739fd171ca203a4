// What the features do, by kind. All of it loads after the first page, so a feature only adds its line to each list.

export { countries } from '@/core/global/countries';
export { api } from './api';
export { eventActionMap } from './events';
export { reducers } from './reducers';
export { workflows } from './workflows';
