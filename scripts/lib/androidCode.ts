import type { ExpoConfig } from 'expo/config';
import { CodeGenerator, withMainActivity, withMainApplication } from 'expo/config-plugins';

interface Addition {
  tag: string;
  /** The line of the toolkit's own code that it goes before; without one the project isn't made. */
  before: RegExp;
  code: string;
}

const toMainActivity: Addition[] = [
  {
    tag: 'links-without-script',
    before: /override fun onCreate\(/,
    code: `  // A link may come before there is a script, which then asks for the activity's own.
  override fun onNewIntent(intent: android.content.Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }
`,
  },
  {
    tag: 'no-old-links',
    before: /super\.onCreate\(null\)/,
    code: `    // From the recent apps the system hands over what once began the task; its link has been opened long ago.
    val isFromRecents = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromRecents) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }`,
  },
];

const toMainApplication: Addition[] = [
  {
    tag: 'http-imports',
    before: /^import android\.app\.Application/,
    code: `import com.facebook.react.modules.network.OkHttpClientProvider
import java.io.File
import okhttp3.Cache
import okhttp3.Interceptor
import okhttp3.RequestBody
import okhttp3.Response
import okio.BufferedSink`,
  },
  {
    tag: 'sent-once',
    before: /^class MainApplication/,
    code: `/** When the line breaks, what has a body isn't sent again by itself: it may be an order that has arrived. */
private object SendsOnce : Interceptor {
  override fun intercept(chain: Interceptor.Chain): Response {
    val request = chain.request()
    val body = request.body ?: return chain.proceed(request)
    val once = object : RequestBody() {
      override fun contentType() = body.contentType()
      override fun contentLength() = body.contentLength()
      override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
      override fun isOneShot() = true
    }
    return chain.proceed(request.newBuilder().method(request.method, once).build())
  }
}
`,
  },
  {
    tag: 'http-client',
    before: /loadReactNative\(this\)/,
    code: `    val httpCache = Cache(File(cacheDir, "http-cache"), 10L * 1024 * 1024)
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder().cache(httpCache).addInterceptor(SendsOnce).build()
    }`,
  },
];

const addTo = (contents: string, additions: Addition[]) =>
  additions.reduce(
    (src, { tag, before, code }) =>
      CodeGenerator.mergeContents({ src, tag, anchor: before, newSrc: code, offset: 0, comment: '//' })
        .contents,
    contents,
  );

/** What an Android app must do before there is a script. */
export function withAndroidCode(config: ExpoConfig): ExpoConfig {
  const withActivity = withMainActivity(config, project => {
    project.modResults.contents = addTo(project.modResults.contents, toMainActivity);
    return project;
  });
  return withMainApplication(withActivity, project => {
    project.modResults.contents = addTo(project.modResults.contents, toMainApplication);
    return project;
  });
}
