import { createContext, useContext } from 'react';

/**
 * The phone's day, from whoever shows many cards at once. Whatever counts days reads it, and so is drawn
 * anew at midnight.
 */
export const Today = createContext('');

export const useShownDay = (): string => useContext(Today);
