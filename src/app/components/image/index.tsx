import { type ImageProps, Image as NetworkImage } from 'expo-image';

/** A picture that has to be fetched. Without a label it only decorates, and screen readers pass it by. */
export const Image = (props: ImageProps) => (
  <NetworkImage {...props} accessibilityLabel={props.accessibilityLabel ?? ''} />
);
