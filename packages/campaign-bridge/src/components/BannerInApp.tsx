import { Icon, Window } from '@zq-bc/design-system';
import { ImageBackground, Pressable, StyleSheet, Text, View } from 'react-native';
import { useClosing } from '../useClosing';
import { TargetTypes, TrackActionEvents } from '../vocabulary';
import { type CampaignProps, withZqMcp } from '../withZqMcp';

function BannerInAppContent(props: CampaignProps) {
  const { image, buttonTitle, redirectUrl } = props.mcpResponse.original?.data ?? {};
  useClosing(props.withZqMcpComponentWillUnmount);
  function open() {
    props.withZqMcpOnTap();
    props.clearMcpState();
  }
  return (
    <Window saysName aria-label="Novidade" transparent visible animationType="fade">
      <View style={styles.page} accessibilityViewIsModal>
        <Pressable
          style={StyleSheet.absoluteFill}
          accessibilityLabel="Fechar"
          tabIndex={-1}
          onPress={props.withZqMcpOnClose}
          testID="modal-content-container-test-id"
        />
        <ImageBackground
          source={{ uri: image }}
          resizeMode="contain"
          style={styles.banner}
          testID="content-id"
        >
          <Pressable
            accessibilityRole="button"
            accessibilityLabel="Fechar"
            hitSlop={8}
            onPress={props.withZqMcpOnClose}
            style={({ pressed }) => [styles.close, pressed && styles.pressed]}
            testID="banner-close-button-test-id"
          >
            <Icon symbol="zqicon-dismiss" size="small" />
          </Pressable>
          {redirectUrl && (
            <Pressable
              accessibilityRole="button"
              onPress={open}
              style={({ pressed }) => [styles.action, pressed && styles.pressed]}
              testID="banner-main-action-button-test-id"
            >
              <Text style={styles.actionText}>{buttonTitle}</Text>
            </Pressable>
          )}
        </ImageBackground>
      </View>
    </Window>
  );
}

/** A campaign over the whole screen. */
export const BannerInApp = withZqMcp({
  WrappedComponent: props => (props.mcpResponse.original ? <BannerInAppContent {...props} /> : null),
  target: TargetTypes.AppBannerInApp,
  trackAction: TrackActionEvents.AppPageViewHomePage,
  type: 'biap',
});

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#00000064' },
  banner: { width: 300, height: 400, padding: 16, justifyContent: 'space-between' },
  close: {
    width: 32,
    height: 32,
    alignSelf: 'flex-end',
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 16,
    backgroundColor: '#fff',
  },
  pressed: { backgroundColor: '#ffffffb0' },
  action: {
    minHeight: 48,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 8,
    backgroundColor: '#fff',
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.3)',
  },
  actionText: { color: '#000', fontSize: 14, fontWeight: 'bold' },
});
