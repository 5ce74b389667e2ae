import { useWindowDimensions } from 'react-native';

/** Whether the customer reads letters so large that what stands side by side needs rows of its own. */
export const useLargeText = () => useWindowDimensions().fontScale > 1.4;
