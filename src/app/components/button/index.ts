export { Button, FacebookButton } from './Button';
export { ButtonCenterIcon } from './ButtonCenterIcon';
export { ButtonExtended } from './ButtonExtended';
export type { ButtonProps } from './HostButton';
export { useLeadingPress } from './useLeadingPress';
