/** What pages of other features build with; it loads with the first of them. */
export { HomeScheduleBanner, SCHEDULE_BANNER_HEIGHT } from './home/HomeScheduleBanner';
