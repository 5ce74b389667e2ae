import { memo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { HBox, VBox, VSeparator } from '../layout';
import { LinkButton } from '../link-button';
import { H2 } from '../typography';

interface SectionTitleCellProps {
  text: string;
  /** With an action, stands as a link after the title. */
  linkText?: string;
  onTap?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  onLayout?: (event: LayoutChangeEvent) => void;
}

/** The title of a part of a list. */
export const SectionTitleCell = memo(function SectionTitleCell({
  text,
  linkText,
  onTap,
  accessibilityLabel,
  testID,
  onLayout,
}: SectionTitleCellProps) {
  return (
    <VBox onLayout={onLayout}>
      <VSeparator />
      <HBox vAlign="center">
        <HBox.Item>
          <H2 accessibilityLabel={accessibilityLabel}>{text}</H2>
        </HBox.Item>
        {linkText && onTap && <LinkButton text={linkText} onTap={onTap} testID={testID} />}
      </HBox>
      <VSeparator />
    </VBox>
  );
});
