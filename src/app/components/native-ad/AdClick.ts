import { createContext } from 'react';

/** Reports a click to the server of the ad around. */
export const AdClick = createContext(() => {});
