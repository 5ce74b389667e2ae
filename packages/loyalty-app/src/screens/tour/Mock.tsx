import { View, type ViewProps } from 'react-native';

interface MockProps extends ViewProps {
  /** For a while it is what it looks like. */
  isLive?: boolean;
}

/** Is only looked at: it takes neither touches nor the focus, and screen readers pass it by. */
export const Mock = ({ isLive = false, ...view }: MockProps) => (
  <View
    aria-hidden={!isLive}
    pointerEvents={isLive ? 'auto' : 'none'}
    {...({ inert: !isLive } as ViewProps)}
    {...view}
  />
);
