import { Link } from '@zq-bc/design-system';
import { memo } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { BrandTheme } from '../brand-theme';
import { HBox, VBox, VSeparator } from '../layout';
import { LinkButton } from '../link-button';
import { H2, NewH2 } from '../typography';

interface SectionTitleCellProps {
  text: string;
  isRedesign?: boolean;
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
  isRedesign = false,
  linkText,
  onTap,
  accessibilityLabel,
  testID,
  onLayout,
}: SectionTitleCellProps) {
  const Title = isRedesign ? NewH2 : H2;
  const hasLink = linkText && onTap;
  const link = { text: linkText ?? '', accessibilityLabel: `${linkText}: ${text}` };
  return (
    <VBox onLayout={onLayout}>
      {!isRedesign && <VSeparator />}
      <HBox vAlign="center">
        <HBox.Item>
          <Title accessibilityLabel={accessibilityLabel}>{text}</Title>
        </HBox.Item>
        {hasLink && !isRedesign && <LinkButton {...link} onTap={onTap} testID={testID} />}
        {hasLink && isRedesign && (
          <BrandTheme>
            <Link {...link} onPress={onTap} />
          </BrandTheme>
        )}
      </HBox>
      <VSeparator height={isRedesign ? 10 : undefined} />
    </VBox>
  );
});
