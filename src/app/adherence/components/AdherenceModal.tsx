import { Button, Icon, Window } from '@zq-bc/design-system';
import { ScrollView, useWindowDimensions, View } from 'react-native';
import { BrandTheme } from '~/app/components/brand-theme';
import { DividerGray } from '~/app/components/layout';
import { TouchableOpacityIcon } from '~/app/components/touchable';
import { Body, H3, styledText } from '~/app/components/typography';
import { Localized } from '~/app/core/texts';
import { hues, styled } from '~/app/core/theme';

interface AdherenceModalProps {
  headerTitle: string;
  title: string;
  description: string;
  buttonRemoveText: string;
  remove: () => void;
  closeModal: () => void;
  loading?: boolean;
  /** A little taller */
  adherenceRemove?: boolean;
}

/** Asks before something is removed. It is shown for as long as it is there. */
export function AdherenceModal(props: AdherenceModalProps) {
  const { headerTitle, title, description, buttonRemoveText, remove, loading } = props;
  // Whoever removes something hears how it ended.
  const closeModal = loading ? () => {} : props.closeModal;
  const { height } = useWindowDimensions();
  return (
    <Window transparent animationType="slide" aria-label={headerTitle} onRequestClose={closeModal}>
      <BrandTheme>
        <Ground accessibilityViewIsModal>
          <Sheet style={{ minHeight: height * (props.adherenceRemove ? 0.52 : 0.48) }}>
            <Header>
              <View style={{ width: 56 }} />
              <HeaderTitle role="heading">{headerTitle}</HeaderTitle>
              <TouchableOpacityIcon
                accessibilityLabel={Localized.strings.general.close}
                onPress={closeModal}
                style={{ width: 56 }}
              >
                <Icon symbol="zqicon-dismiss" size="medium" colorName="colorContent500" />
              </TouchableOpacityIcon>
            </Header>
            <DividerGray />
            <ScrollView contentContainerStyle={{ padding: 16, gap: 8 }}>
              <H3>{title}</H3>
              <Body>{description}</Body>
            </ScrollView>
            <Buttons>
              <Button
                fullWidth
                styleType="conversion"
                label={buttonRemoveText}
                iconName="zqicon-delete-filled"
                loading={loading}
                onPress={remove}
              />
              <Button
                fullWidth
                styleType="secondary"
                label={Localized.strings.adherence.detailsAdherenceTreatment.goBack}
                onPress={closeModal}
              />
            </Buttons>
          </Sheet>
        </Ground>
      </BrandTheme>
    </Window>
  );
}

const Ground = styled(View)({
  flex: 1,
  justifyContent: 'flex-end',
  backgroundColor: hues.veil.line,
});
const Sheet = styled(View)(({ color }) => ({
  maxHeight: '90%',
  borderTopLeftRadius: 12,
  borderTopRightRadius: 12,
  backgroundColor: color.white,
}));
const Header = styled(View)({ flexDirection: 'row', alignItems: 'center', minHeight: 56 });
const HeaderTitle = styledText('medium', 'bold', { flex: 1, textAlign: 'center' });
const Buttons = styled(View)({ gap: 8, padding: 16, paddingBottom: 32 });
