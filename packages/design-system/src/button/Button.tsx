import { InternalUseButton, type InternalUseButtonProps } from './InternalUseButton';

export interface ButtonProps extends Omit<InternalUseButtonProps, 'size' | 'withBackground'> {
  size?: 'small' | 'medium';
}

export function Button({ size = 'medium', ...props }: ButtonProps) {
  return (
    <InternalUseButton
      {...props}
      size={size === 'small' || size === 'medium' ? size : undefined}
      withBackground
    />
  );
}
