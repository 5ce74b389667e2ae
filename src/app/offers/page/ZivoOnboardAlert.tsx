import type { ReactNode } from 'react';
import { View } from 'react-native';
import { AlertContent } from '~/app/components/alert-content';
import { DividerGray, VSeparator } from '~/app/components/layout';
import { Thumbnail } from '~/app/components/thumbnail';
import { Body, BodySecondary, Bold } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { styled, useTheme } from '~/app/core/theme';

/** Plain and bold words in turn. */
const inTurns = (parts: readonly string[]) =>
  parts.map((text, place) => (place % 2 ? <Bold key={text}>{text}</Bold> : text));

const IconRow = ({ icon, children }: { icon: string; children: ReactNode }) => (
  <Row>
    <Badge>
      <Thumbnail fixedWidth img={icon} size="xsmall" tintColor={useTheme().color.primary} />
    </Badge>
    <BodySecondary style={{ flex: 1 }}>{children}</BodySecondary>
  </Row>
);

/** Tells how offers are used, in the app and in a store. */
export function ZivoOnboardAlert({ onButtonTap }: { onButtonTap: () => void }) {
  const { asset } = useTheme();
  const { title, submit, ...texts } = Localized.strings.zivo.alert;
  return (
    <AlertContent title={title} submit={{ text: submit, onTap: onButtonTap }}>
      <Body>{inTurns(texts.buyOnline)}</Body>
      <VSeparator />
      <IconRow icon={asset.tabBar.buy}>{texts.appDescription1}</IconRow>
      <VSeparator />
      <IconRow icon={asset.navBar.cart}>{inTurns(texts.appDescription2)}</IconRow>
      <VSeparator />
      <DividerGray />
      <VSeparator />
      <Body>{inTurns(texts.buyAtStore)}</Body>
      <VSeparator />
      <IconRow icon="icon.atomic.document">{inTurns(texts.storeDescription)}</IconRow>
    </AlertContent>
  );
}

const Row = styled(View)(({ spacing }) => ({
  flexDirection: 'row',
  alignItems: 'center',
  gap: spacing.medium,
}));
const Badge = styled(View)(({ color, iconSize, spacing }) => {
  const size = iconSize.large + spacing.medium;
  return {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: size / 2,
    backgroundColor: color.grayXLight,
  };
});
