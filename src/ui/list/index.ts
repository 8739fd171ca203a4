export { List } from './List';
export { ListItem } from './ListItem';
export { ListItemText } from './ListItemText';
