export { TableCell, TableComponent, type TableProps, TableRow } from './Table';
