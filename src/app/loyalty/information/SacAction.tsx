import { SacButton, SacText, SacTouchable } from './informationStyled';

interface SacActionProps {
  label: string;
  onPress: () => void;
  hAlign?: 'center' | 'flex-start';
}

/** The button of the programme's pages and sheets. */
export const SacAction = ({ label, ...touch }: SacActionProps) => (
  <SacTouchable {...touch}>
    <SacButton>
      <SacText>{label}</SacText>
    </SacButton>
  </SacTouchable>
);
