export { Discount } from './Discount';
export { BadgeEarnMoreZolt } from './discountBadges';
