import { asOldPrice, Button } from '@zq-bc/design-system';
import { View } from 'react-native';
import { Body, Price, PriceOld } from '~/app/components/typography';
import { addTestId } from '~/app/core/format';
import { Localized } from '~/app/core/texts';
import { styled } from '~/app/core/theme';

interface TotalFooterAdjustProps {
  buttonText: string;
  buttonTextSecondary: string;
  onTap: () => void;
  onTapSecondary: () => void;
  loading?: boolean;
  loadingSecondary?: boolean;
  disabled?: boolean;
  /** Says how the total changes. */
  showValue?: boolean;
  total?: string;
  totalOld?: string;
}

const idOf = (label: string) => addTestId(Localized.strings.automationTestId.buttonCallToAction(label));

/** Goes on with the changed cart, or back to the stores. */
export const TotalFooterAdjust = ({ total = '', totalOld = '', ...props }: TotalFooterAdjustProps) => (
  <Footer>
    {props.showValue && (
      <Values>
        <Body style={{ flex: 1 }}>{Localized.strings.buyAndPickUp.adjustment.title}</Body>
        <View style={{ alignItems: 'flex-end' }}>
          <PriceOld {...asOldPrice(totalOld)}>
            {Localized.strings.buyAndPickUp.adjustment.from} {totalOld}
          </PriceOld>
          <Price>
            {Localized.strings.buyAndPickUp.adjustment.to} {total}
          </Price>
        </View>
      </Values>
    )}
    <Button
      fullWidth
      label={props.buttonText}
      loading={props.loading}
      disabled={props.disabled}
      onPress={props.onTap}
      {...idOf(props.buttonText)}
    />
    <Button
      fullWidth
      styleType="secondary"
      label={props.buttonTextSecondary}
      loading={props.loadingSecondary}
      disabled={props.disabled}
      onPress={props.onTapSecondary}
      {...idOf(props.buttonTextSecondary)}
    />
  </Footer>
);

const Values = styled(View)(({ spacing }) => ({ flexDirection: 'row', columnGap: spacing.small }));
const Footer = styled(View)(({ color, spacing }) => ({
  gap: spacing.small,
  padding: spacing.gutter,
  borderTopWidth: 1,
  borderTopColor: color.grayLight,
  backgroundColor: color.white,
}));
