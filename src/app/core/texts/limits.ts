export const PASSOWRD_MIN_LENGTH = 6;
export const PASSOWRD_MAX_LENGTH = 14;
