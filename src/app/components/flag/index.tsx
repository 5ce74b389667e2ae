import { View } from 'react-native';
import { styled } from '~/app/core/theme';
import { styledText } from '../typography';

/** A short value as a tag beside a heading or an option. */
export const Flag = styled(View)(({ color, spacing }) => ({
  padding: spacing.regular / 2,
  borderRadius: 2,
  backgroundColor: color.greenLight,
}));
export const FlagFastDelivery = styled(Flag)(({ color }) => ({ backgroundColor: color.store.brochure }));
export const FlagImmediateApproval = styled(Flag)(({ color }) => ({
  backgroundColor: color.zolt.lightViolet,
}));

export const FlagText = styledText('xSmall', 'bold', ({ color }) => ({ color: color.greenDark }));
export const FlagTextFastDelivery = styled(FlagText)(({ color }) => ({ color: color.store.tagText }));
export const FlagImmediateApprovalText = styled(FlagText)(({ color }) => ({
  color: color.zolt.darkerViolet,
}));

/** Sets a heading and its tag at the two ends of a row. */
export const UnityBlock = styled(View)({
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
});
