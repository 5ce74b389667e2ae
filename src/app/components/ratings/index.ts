export { getRatingsGrade, parseRatingValue } from './gradeTexts';
export { Rating } from './Rating';
export { Ratings } from './Ratings';
export { RatingsBox } from './RatingsBox';
export { RatingsStars } from './RatingsStars';
export { CountRatingsText, FewRatingsBox, FewRatingsText, RatingsTitle } from './ratingsStyled';
