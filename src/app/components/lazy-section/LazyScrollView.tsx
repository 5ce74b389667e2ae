import { createContext, type Ref, useState } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps } from 'react-native';

/** What waits until it comes into view, such as a section that isn't drawn yet. Each looks for itself. */
export const WaitingSections = createContext<Set<() => void> | undefined>(undefined);

/** A scroll view whose `LazySection`s are drawn when they come near. Lists take it as `renderScrollComponent`. */
export function LazyScrollView({
  onLayout,
  onContentSizeChange,
  onScroll,
  ...props
}: ScrollViewProps & { ref?: Ref<ScrollViewInstance> }) {
  const [waiting] = useState(() => new Set<() => void>());
  const look = () => {
    for (const lookAtSection of waiting) lookAtSection();
  };
  return (
    <WaitingSections value={waiting}>
      <ScrollView
        scrollEventThrottle={50}
        {...props}
        onLayout={event => {
          look();
          onLayout?.(event);
        }}
        onContentSizeChange={(width, height) => {
          look();
          onContentSizeChange?.(width, height);
        }}
        onScroll={event => {
          look();
          onScroll?.(event);
        }}
      />
    </WaitingSections>
  );
}
