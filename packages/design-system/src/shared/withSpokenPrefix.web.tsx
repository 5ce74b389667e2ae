import type { CSSProperties } from 'react';
import type { withSpokenPrefix as onPhones } from './withSpokenPrefix';

const unseen: CSSProperties = {
  position: 'absolute',
  width: 1,
  height: 1,
  overflow: 'hidden',
  clipPath: 'inset(50%)',
  whiteSpace: 'pre',
};

/** Browsers ignore the label of a text that is nothing else, so the prefix stands there unseen. */
export const withSpokenPrefix: typeof onPhones = (prefix, text) => ({
  children: (
    <>
      <span style={unseen}>{`${prefix} `}</span>
      <span>{text}</span>
    </>
  ),
});
