// The part of these packages that signing in uses. They have types of their own, so this goes as soon as they are installed
// everywhere.

declare module 'expo-auth-session' {
  interface AuthRequestConfig {
    clientId: string;
    redirectUri: string;
    scopes: string[];
    extraParams: Record<string, string>;
  }
  export class AuthRequest {
    constructor(config: AuthRequestConfig);
    codeVerifier?: string;
    promptAsync(discovery: {
      authorizationEndpoint: string;
    }): Promise<
      | { type: 'success'; params: Record<string, string> }
      | { type: 'cancel' | 'dismiss' | 'locked' | 'error' }
    >;
  }
}

declare module 'expo-web-browser' {
  export function maybeCompleteAuthSession(): { type: 'success' | 'failed' };
}
