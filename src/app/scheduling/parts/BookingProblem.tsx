import { View } from 'react-native';
import { WarnContainer } from '~/app/components/bottom-sheet';
import { IconMessage } from './IconMessage';

/** Why the booking isn't made yet, and what to do now. */
export const BookingProblem = ({ children }: { children?: string }) =>
  children ? (
    <View role="alert">
      <WarnContainer>
        <IconMessage bold icon="icon.custom.infoSchedule" type="regionWarning">
          {children}
        </IconMessage>
      </WarnContainer>
    </View>
  ) : null;
