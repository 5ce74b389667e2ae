import { TitleBar } from '@zq-bc/ports';
import type { ReactNode } from 'react';

export interface HeaderProps {
  title: string;
  onBackPress?: () => void;
  onClosePress?: () => void;
  backPressTestID?: string;
  accessibilityLabelTitle?: string;
  testIDTitle?: string;
  /** Stands below the title. */
  children?: ReactNode;
}

/** The bar of a screen that has to know when the customer leaves by it. */
export const Header = ({
  title,
  onBackPress,
  backPressTestID = 'rot_btn_back',
  onClosePress,
  accessibilityLabelTitle,
  testIDTitle,
  children,
}: HeaderProps) => (
  <TitleBar
    title={title}
    titleLabel={accessibilityLabelTitle}
    titleTestID={testIDTitle}
    back={onBackPress && { accessibilityLabel: 'Voltar.', testID: backPressTestID, onPress: onBackPress }}
    close={
      onClosePress && { accessibilityLabel: 'fechar botão', testID: 'btn_fechar', onPress: onClosePress }
    }
  >
    {children}
  </TitleBar>
);

/** Of the screens that bear the programme's name. */
export const ProgrammeHeader = (props: Pick<HeaderProps, 'onBackPress'>) => (
  <Header title="+ Sorvexa" accessibilityLabelTitle="+ Sorvexa." testIDTitle="rot_header" {...props} />
);
