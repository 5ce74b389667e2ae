import { Children, type ComponentType, type ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';
import { capitalizeText } from '~/app/core/format';

/** A text whose own words pass through `transform`; elements and numbers inside it stay as they are. */
export function TextCustomTemplate(transform: (text: string) => string): ComponentType<TextProps> {
  const apply = (child: ReactNode) => (typeof child === 'string' ? transform(child) : child);
  return ({ children, ...props }) => <Text {...props}>{Children.map(children, apply)}</Text>;
}

export const TextNameCase = TextCustomTemplate(capitalizeText);
export const TextUpperCase = TextCustomTemplate(text => text.toUpperCase());
export const TextLowerCase = TextCustomTemplate(text => text.toLowerCase());
export const TextRegular = TextCustomTemplate(text => text);
