/**
 * Separate classes for purchase failures let a handler tell them apart by type.
 */
export class MaxPurchaseException extends Error {}
export class NotEnoughFundException extends Error {}
export class ProductNotExistsException extends Error {}
export class OtherErrorException extends Error {}
