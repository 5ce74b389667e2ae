import { prefer, toPackage, toPage, type Way } from '~/app/core/navigation';
import { isOn } from '~/app/core/remote-config';
import { ZoltRemoteConfig } from './codes';

const ofPackage = (): Way =>
  toPackage('loyalty/home', 'GetStatusFlagController', programme => programme.navigateToLoyalty());

/** To the step of the programme that the customer has come to. */
export const toProgramme = (): Way =>
  prefer(isOn(ZoltRemoteConfig.MICRO_4X), ofPackage(), toPage('OneClickPage'));

/** To a member's points, missions and the rest. */
export const toMemberArea = (): Way =>
  prefer(isOn(ZoltRemoteConfig.MICRO_4X), ofPackage(), toPage('HomePageZolt'));
