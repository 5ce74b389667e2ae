export { HomeTour } from './HomeTour';
export { HomeTourEmbedded } from './HomeTourEmbedded';
export { MeetZolt } from './MeetZolt';
