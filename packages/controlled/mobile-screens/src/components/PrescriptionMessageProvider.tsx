import { type ReactNode, useState } from 'react';
import { type MessageType, PrescriptionMessageContext } from '../contexts';
import { FlashMessage } from './FlashMessage';

/** Shows below its children what they have to say. */
export function PrescriptionMessageProvider({ children }: { children: ReactNode }) {
  const [{ msg, type }, setMessage] = useState<{ msg: string; type: MessageType }>({
    msg: '',
    type: 'error',
  });
  const [setters] = useState(() => ({
    setErrorMessage: (text: string) => setMessage({ msg: text, type: 'error' }),
    setSuccessMessage: (text: string) => setMessage({ msg: text, type: 'success' }),
  }));
  return (
    <PrescriptionMessageContext value={{ msg, type, ...setters }}>
      {children}
      <FlashMessage
        title={msg}
        show={msg.trim() !== ''}
        flashMessageType={type}
        onClose={() => setters.setSuccessMessage('')}
      />
    </PrescriptionMessageContext>
  );
}
