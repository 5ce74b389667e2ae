import { memo } from 'react';
import { View } from 'react-native';
import { LinkTextButton } from '~/app/components/link-button';
import { Switch as Toggle } from '~/app/components/switch';
import { BodySecondary, H4 } from '~/app/components/typography';
import { styled } from '~/app/core/theme';

interface SwitchProps {
  label: string;
  description: string;
  link?: string;
  onLinkTap?: () => void;
  value: boolean;
  onSwitchChange?: (value: boolean) => void;
  testID?: string;
}

/** A toggle with what it is about. */
export const Switch = memo(function Switch(props: SwitchProps) {
  const { label, description, link, onLinkTap, value, onSwitchChange, ...toggle } = props;
  return (
    <Row>
      <Texts>
        <H4>{label}</H4>
        <BodySecondary>{description}</BodySecondary>
        {link && <LinkTextButton size="xSmall" text={link} onTap={onLinkTap} />}
      </Texts>
      <Toggle accessibilityLabel={label} {...toggle} value={value} onValueChange={onSwitchChange} />
    </Row>
  );
});

const Row = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.medium,
}));
const Texts = styled(View)({ flex: 1, alignItems: 'flex-start' });
