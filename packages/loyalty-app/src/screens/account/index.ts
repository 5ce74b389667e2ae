export { Address } from './Address';
export { MyAccount } from './MyAccount';
export { NotificationDetails } from './NotificationDetails';
export { Notifications } from './Notifications';
export { Profile } from './Profile';
export { UpdateProfileInfo } from './UpdateProfileInfo';
