import { createContext } from 'react';

/** The sections at the top of the home page are still finding out what they show, and nothing stands below them. */
export const PageStart = createContext(false);
