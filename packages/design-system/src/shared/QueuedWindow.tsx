import { createContext, use, useLayoutEffect, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';
import { WindowTurn } from './WindowTurn';

const TurnContext = createContext<WindowTurn | null>(null);

/** An iPhone's window, which waits until there is nothing in its way. */
export function QueuedWindow({ visible = true, onShow, onDismiss, children, ...modal }: ModalProps) {
  const outer = use(TurnContext);
  const [isVisible, setVisible] = useState(false);
  const [turn] = useState(() => new WindowTurn(outer, setVisible));
  useLayoutEffect(() => turn.want(visible), [turn, visible]);
  useLayoutEffect(() => () => turn.leave(), [turn]);

  return (
    <Modal
      {...modal}
      visible={isVisible}
      onShow={event => {
        turn.hasOpened();
        onShow?.(event);
      }}
      onDismiss={() => {
        turn.hasClosed();
        onDismiss?.();
      }}
    >
      <TurnContext value={turn}>{children}</TurnContext>
    </Modal>
  );
}
