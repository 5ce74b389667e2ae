import { createContext } from 'react';

/** What stands at the top of the page is still being found out, and nothing is shown below it. */
export const PageStart = createContext(false);
