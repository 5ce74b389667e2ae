/** For the script of a page in a `WebView`: `post` sends a text to the app, from a phone's web view or a browser's frame. */
export const POST = `const post = text =>
    window.ReactNativeWebView ? ReactNativeWebView.postMessage(text) : parent.postMessage(text, '*');`;
