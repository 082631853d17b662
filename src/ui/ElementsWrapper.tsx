import type { ReactNode } from 'react';

/** Draws its children with nothing around them. */
export const ElementsWrapper = ({ children }: { children?: ReactNode }) => <>{children}</>;
