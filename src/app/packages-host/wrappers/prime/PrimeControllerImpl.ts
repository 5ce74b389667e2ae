/** In the app the club is opened from the host's menu, so its own controller has nothing to do. */
export class PrimeControllerImpl {}
