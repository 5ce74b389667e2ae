import { InternalUseSearchBar, type InternalUseSearchBarProps } from './InternalUseSearchBar';

export type SearchBarProps = Partial<InternalUseSearchBarProps>;

export function SearchBar({
  autoFocus = false,
  disabled = false,
  fullWidth = true,
  initialValue = '',
  label = '',
  withVoiceCommand = false,
  ...props
}: SearchBarProps) {
  return (
    <InternalUseSearchBar
      {...props}
      autoFocus={autoFocus}
      disabled={disabled}
      fullWidth={fullWidth}
      initialValue={initialValue}
      label={label}
      withVoiceCommand={withVoiceCommand}
    />
  );
}
