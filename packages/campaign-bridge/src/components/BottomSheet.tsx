import { Icon, Window } from '@zq-bc/design-system';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import type { Campaign } from '../Campaign';
import { TargetTypes, TrackActionEvents } from '../vocabulary';
import { type CampaignProps, withZqMcp } from '../withZqMcp';
import { Button } from './Button';

interface SheetProps {
  /** The colour of both buttons. */
  themeColor: string;
  onCloseButton?: (campaign: Campaign) => void;
}

function Sheet({ themeColor, onCloseButton, ...props }: SheetProps & CampaignProps) {
  const { original } = props.mcpResponse;
  if (!original) return null;
  const { title = '', description = '', textCallToActionButton = '', textCloseButton = '' } = original.data;

  function open() {
    props.withZqMcpOnTap();
    props.clearMcpState();
  }
  function later(campaign: Campaign) {
    props.clearMcpState();
    props.withZqMcpTrackDismissal();
    onCloseButton?.(campaign);
  }
  return (
    <Window
      aria-label={title || 'Novidade'}
      transparent
      visible
      animationType="slide"
      onRequestClose={props.withZqMcpOnClose}
    >
      <View style={styles.page} accessibilityViewIsModal>
        <Pressable
          style={{ flex: 1 }}
          accessibilityLabel="Fechar"
          tabIndex={-1}
          onPress={props.withZqMcpOnClose}
        />
        <View style={styles.sheet}>
          <View style={styles.row}>
            <Text role="heading" style={styles.title} testID="title">
              {title}
            </Text>
            <Pressable
              accessibilityRole="button"
              accessibilityLabel="Fechar"
              hitSlop={12}
              onPress={props.withZqMcpOnClose}
              testID="close-modal-button-test-id"
            >
              <Icon symbol="zqicon-dismiss" size="medium" />
            </Pressable>
          </View>
          <Text style={styles.description} testID="text_BeneficioNaoAtivado">
            {description}
          </Text>
          <Button
            label={textCallToActionButton}
            bgColor={themeColor}
            borderRadius={8}
            onPress={open}
            testID="btn_ConhecerBeneficio"
          />
          <Button
            variant="secondary"
            label={textCloseButton}
            bgColor={themeColor}
            borderRadius={8}
            onPress={() => later(original)}
            testID="btn_VerDepoisBeneficio"
          />
        </View>
      </View>
    </Window>
  );
}

/** A campaign that rises from the bottom, to be followed now or later. */
export const BottomSheet = withZqMcp<SheetProps>({
  WrappedComponent: Sheet,
  target: TargetTypes.AppBottomSheet,
  trackAction: TrackActionEvents.AppPageViewHomePage,
  type: 'bshe',
});

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  sheet: {
    gap: 16,
    padding: 16,
    paddingBottom: 24,
    borderTopLeftRadius: 10,
    borderTopRightRadius: 10,
    backgroundColor: '#fff',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: {
    flex: 1,
    textAlign: 'center',
    color: '#363844',
    fontFamily: 'Open Sans',
    fontSize: 16,
    fontWeight: 'bold',
  },
  description: { marginTop: 8, color: '#6A7086', fontFamily: 'Open Sans', fontSize: 14 },
});
