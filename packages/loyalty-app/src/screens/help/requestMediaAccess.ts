/** iPhones and browsers ask by themselves, when a page wants the camera or the microphone. */
export function requestMediaAccess(): void {}
