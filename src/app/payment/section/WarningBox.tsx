import { AlertBox } from './AlertBox';

interface WarningBoxProps {
  message: string;
  /** Cards pay partners' products too: the warning then has a height of its own. */
  isEnableCardOrder3p?: boolean;
}

/** Says what stands in the way of a payment by card. */
export const WarningBox = ({ message, isEnableCardOrder3p }: WarningBoxProps) => (
  <AlertBox icon="icon.custom.warning" message={message} style={isEnableCardOrder3p && { minHeight: 100 }} />
);
