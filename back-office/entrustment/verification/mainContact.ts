/*
 * Finds the first contact marked `major`, or undefined without one.
 */
import type { House } from '../../houses/stock/house.ts';

export const mainContact = ({ contacts }: House) => contacts.find(({ major }) => major);
