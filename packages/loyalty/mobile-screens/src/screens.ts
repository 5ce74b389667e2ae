export { HomeScreen } from './home/HomeScreen';
export {
  ContactScreen,
  FaqDetailsScreen,
  FaqScreen,
  RegulationScreen,
} from './information/informationScreens';
export { OldRegisterScreen } from './joining/OldRegisterScreen';
export { OneClickFeedbackScreen } from './joining/OneClickFeedbackScreen';
export { OneClickScreen } from './joining/OneClickScreen';
