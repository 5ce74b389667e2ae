const TO_NOTICE = 1000;
const PER_LETTER = 60;

/** How long a short message stays: as long as it takes to read, in milliseconds. */
export const readingTime = (text = '', least = 3000): number =>
  Math.max(least, TO_NOTICE + PER_LETTER * text.length);
