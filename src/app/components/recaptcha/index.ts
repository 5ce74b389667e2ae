export { HeaderReCaptchaV2 } from './HeaderReCaptchaV2';
export { ReCaptchaChallenge, type ReCaptchaChallengeProps, type ReCaptchaHandle } from './ReCaptchaChallenge';
export { ReCaptchaComponent } from './ReCaptchaComponent';
export { ReCaptchaV2Component } from './ReCaptchaV2Component';
