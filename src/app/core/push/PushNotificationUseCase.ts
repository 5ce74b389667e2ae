import { Platform } from 'react-native';
import { getDeviceId } from '~/platform/device';
import { getPushToken } from '~/platform/push';
import { mutate, mutateOrThrow } from '../graphql';
import { captureException } from '../logging';

/** What the registration asks of the session, which itself registers devices. */
interface Customer {
  state: { user?: { id: number | string } | null };
  setPushTokenStatus(isSent: boolean): void;
}

/** Registers this device for the customer's messages. */
export class PushNotificationUseCase {
  private customer?: Customer;

  /** The session names itself here. */
  serve(customer: Customer): void {
    this.customer = customer;
  }

  /** Rejects as long as the device isn't registered. */
  async register(): Promise<void> {
    const [deviceId, instanceId] = await Promise.all([getDeviceId(), getPushToken()]);
    const variables = { deviceId, deviceOS: Platform.OS, instanceId };
    const answer = await mutateOrThrow('associate-device', variables, { isQuiet: true });
    if (!answer.associateDevice.success) throw new Error('The back end has not registered the device');
    this.customer?.setPushTokenStatus(true);
  }

  async associateDevice(): Promise<boolean> {
    try {
      await this.register();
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
