import type { AboveBars as Phone } from './AboveBars';

/** A browser's page ends above its bars by itself. */
export const AboveBars: typeof Phone = ({ children }) => children;
