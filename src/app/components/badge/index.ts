export { Badge, type BadgeProps, BadgeTextStyled, NewBadge, type NewBadgeColor } from './Badge';
