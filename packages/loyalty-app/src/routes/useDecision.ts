import { notePageChange } from '@zq-bc/design-system';
import { useEffect, useState } from 'react';
import { Decision } from '../core/decisions';

/** What the member decides on this screen, for as long as it is open */
export function useDecision(): Decision {
  // Its button may lie where the last screen's was: a double tap there would spend points.
  useEffect(() => notePageChange(), []);
  return useState(() => new Decision())[0];
}
