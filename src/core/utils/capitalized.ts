/** A day or a month that stands by itself; many languages write their names small. */
export const capitalized = (name: string): string => name.charAt(0).toUpperCase() + name.slice(1);
