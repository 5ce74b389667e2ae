export { P2PContact } from './P2PContact';
export { P2PError } from './P2PError';
export { P2PPresentation } from './P2PPresentation';
export { P2PSuccess } from './P2PSuccess';
export { P2PSummary } from './P2PSummary';
export { P2PZoltPoints } from './P2PZoltPoints';
