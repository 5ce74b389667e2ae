import { ImageBackground, Pressable } from 'react-native';
import { useClosing } from '../useClosing';
import { TargetTypes, TrackActionEvents } from '../vocabulary';
import { type CampaignProps, withZqMcp } from '../withZqMcp';

const label = 'banner publicitário Clique para acessar o conteúdo do banner';

function BannerMinhaFarmaciaContent(props: CampaignProps) {
  useClosing(props.withZqMcpComponentWillUnmount);
  return (
    <Pressable
      accessible
      accessibilityRole="link"
      accessibilityLabel={label}
      onPress={props.withZqMcpOnTap}
      style={{ marginTop: 24, marginBottom: 16 }}
    >
      <ImageBackground
        source={{ uri: props.mcpResponse.original?.data.image }}
        style={{ width: 320, height: 100 }}
      />
    </Pressable>
  );
}

/** A campaign above what the customer buys often. */
export const BannerMinhaFarmacia = withZqMcp({
  WrappedComponent: props => (props.mcpResponse.original ? <BannerMinhaFarmaciaContent {...props} /> : null),
  target: TargetTypes.AppMinhaFarmaciaBannerTop,
  trackAction: TrackActionEvents.AppPageViewMinhaFarmacia,
});
