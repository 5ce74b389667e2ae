import { createContext } from 'react';

/** Whether the page around is the one in front. */
export const InFrontContext = createContext(true);
