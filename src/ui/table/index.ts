export { TableCell, type TableCellProps, TableComponent, type TableProps, TableRow, type TableRowProps } from './Table';
