import {
  type ComponentRef,
  createContext,
  type ReactNode,
  use,
  useCallback,
  useEffect,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import { windowEdges } from './revealField';
import { useKeyboardTop } from './useKeyboardTop';

const RoomContext = createContext(false);

/** Whether something around makes room for the keyboard already. A scroller that did so too would leave twice as much. */
export const useIsAboveKeyboard = () => use(RoomContext);

interface KeyboardAreaProps {
  children?: ReactNode;
  /** A window lies over the page, so that the room made there doesn't help it. */
  isOwnWindow?: boolean;
}

/** Fills the space it is given and keeps its content above the keyboard. */
export function KeyboardArea({ children, isOwnWindow = false }: KeyboardAreaProps) {
  const isInside = use(RoomContext) && !isOwnWindow;
  const area = useRef<ComponentRef<typeof View>>(null);
  const top = useKeyboardTop();
  const [covered, setCovered] = useState(0);

  const measure = useCallback(() => {
    if (isInside || top === Number.POSITIVE_INFINITY) return setCovered(0);
    area.current?.measureInWindow((_x, y, _width, height) => setCovered(Math.max(0, y + height - top)));
  }, [isInside, top]);
  useEffect(measure, [measure]);
  useEffect(() => {
    if (isOwnWindow && area.current) windowEdges.add(area.current);
  }, [isOwnWindow]);

  return (
    <View ref={area} onLayout={measure} style={{ flex: 1, paddingBottom: covered }}>
      <RoomContext value>{children}</RoomContext>
    </View>
  );
}
