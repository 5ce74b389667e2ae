export { LinkButton, type LinkButtonProps, LinkTextButton, type LinkTextButtonProps } from './LinkButton';
