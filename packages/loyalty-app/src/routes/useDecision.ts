import { useState } from 'react';
import { Decision } from '../core/decisions';

/** What the member decides on this screen, for as long as it is open */
export const useDecision = (): Decision => useState(() => new Decision())[0];
