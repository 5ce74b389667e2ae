import { use, useEffect } from 'react';
import { Modal, type ModalProps, Platform } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { inColumn } from './Column';
import { InFrontContext } from './InFrontContext';
import { KeyboardArea } from './KeyboardArea';
import { notePageChange } from './pageChanges';
import { QueuedWindow } from './QueuedWindow';
import { usePageName } from './useTitleFocus';

const nothing = { top: 0, right: 0, bottom: 0, left: 0 };
const metrics = initialWindowMetrics ?? { insets: nothing, frame: { x: 0, y: 0, width: 0, height: 0 } };

const SystemWindow = Platform.OS === 'ios' ? QueuedWindow : Modal;

interface WindowProps extends ModalProps {
  /** For a window that shows no title: on phones readers would begin with its close button. */
  saysName?: boolean;
}

function Name({ children }: { children: string }) {
  usePageName(children);
  return null;
}

/**
 * Lies over the whole screen as long as its page is in front, so that a page that a link or a notice opens is seen. When the
 * customer comes back, it is there again. What stands in it keeps to the app's column and ends above the keyboard.
 */
export function Window({ visible = true, saysName, children, ...modal }: WindowProps) {
  const isInFront = use(InFrontContext);
  const isShown = visible && isInFront;
  useEffect(() => {
    if (!isShown) return;
    notePageChange();
    return () => notePageChange();
  }, [isShown]);

  return (
    <SystemWindow {...modal} visible={isShown}>
      <SafeAreaProvider initialMetrics={metrics} style={inColumn}>
        {saysName && modal['aria-label'] && <Name>{modal['aria-label']}</Name>}
        <KeyboardArea isOwnWindow>{children}</KeyboardArea>
      </SafeAreaProvider>
    </SystemWindow>
  );
}
