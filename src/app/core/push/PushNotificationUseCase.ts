import { Platform } from 'react-native';
import { getDeviceId } from '~/platform/device';
import { getPushToken } from '~/platform/push';
import { mutate } from '../graphql';
import { captureException } from '../logging';

/** What the registration asks of the session, which itself registers devices. */
interface Customer {
  state: { user?: { id: number | string } | null };
  setPushTokenStatus(isSent: boolean): void;
}

/** Registers this device for the customer's messages. Neither call ever fails. */
export class PushNotificationUseCase {
  private customer?: Customer;

  /** The session names itself here. */
  serve(customer: Customer): void {
    this.customer = customer;
  }

  async associateDevice(): Promise<boolean> {
    try {
      const [deviceId, instanceId] = await Promise.all([getDeviceId(), getPushToken()]);
      const answer = await mutate('associate-device', { deviceId, deviceOS: Platform.OS, instanceId });
      if (!answer?.associateDevice.success) return false;
      this.customer?.setPushTokenStatus(true);
      return true;
    } catch (error) {
      captureException(error);
      return false;
    }
  }

  async disassociateDevice(): Promise<boolean> {
    const userId = this.customer?.state.user?.id;
    if (userId === undefined) return false;
    try {
      const variables = { deviceId: await getDeviceId(), userId: Number(userId) };
      const answer = await mutate('disassociate-device', variables);
      if (!answer?.disassociateUserDevice.success) return false;
      this.customer?.setPushTokenStatus(false);
      return true;
    } catch (error) {
      captureException(error);
      return false;
    }
  }
}
