/*
 * Describes how the products in the server's response are read.
 */
import { serverGame } from '@/_services/games/records';
import { props } from '@/_services/gifts/records';
import { list, number, type Read, record, required, text } from '@/core/http/readers';

export const serverProduct = record({
  _id: required(text()),
  /** In hundredths of `currency`. */
  price: number(0),
  currency: text(''),
  /** The first one is the product's main game. */
  games: list(serverGame),
  short_description: record({ title: record({ value: text('') }), props }),
  long_description: record({ props, description: record({ description: text('') }) }),
});
/**
 * Derived from the reader, so a field added above is in the type at once, and `parseShop` passes
 * it on through its spread.
 */
export type ServerProduct = Read<typeof serverProduct>;

export const shopProducts = record({ products: list(serverProduct) });
