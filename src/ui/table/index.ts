export { TableCell, TableComponent, type TableProps, TableRow, type TableRowProps } from './Table';
