import { Children, type ComponentType, type ReactNode } from 'react';
import { Text, type TextProps } from 'react-native';

/** A text whose own words pass through `transform`; elements and numbers inside it stay as they are. */
export function TextCustomTemplate(transform: (text: string) => string): ComponentType<TextProps> {
  const apply = (child: ReactNode) => (typeof child === 'string' ? transform(child) : child);
  return ({ children, ...props }) => <Text {...props}>{Children.map(children, apply)}</Text>;
}

const nameCase = (word: string) => word.charAt(0).toUpperCase() + word.slice(1).toLowerCase();

export const TextNameCase = TextCustomTemplate(text => text.split(' ').map(nameCase).join(' '));
export const TextUpperCase = TextCustomTemplate(text => text.toUpperCase());
export const TextLowerCase = TextCustomTemplate(text => text.toLowerCase());
export const TextRegular = TextCustomTemplate(text => text);
