const { withAppDelegate, withMainApplication } = require('expo/config-plugins');

const insertAfter = require('./insertAfter');

const imports = `import com.facebook.react.modules.network.OkHttpClientProvider

import okhttp3.ConnectionPool
import okhttp3.RequestBody
import okhttp3.RequestBody.Companion.toRequestBody
import okio.BufferedSink
`;

const client = `    OkHttpClientProvider.setOkHttpClientFactory {
      val pool = ConnectionPool()
      // Without a context the builder sets up no cache: no stored reply may stand for a new one.
      OkHttpClientProvider.createClientBuilder().connectionPool(pool).addInterceptor { chain ->
        val request = chain.request()
        if (request.header("X-Send-Once") == null) return@addInterceptor chain.proceed(request)
        // The platform may just have closed an idle connection. On that one the call would fail, as it is never
        // sent again.
        pool.evictAll()
        val body = request.body ?: ByteArray(0).toRequestBody()
        val once = object : RequestBody() {
          override fun contentType() = body.contentType()
          override fun contentLength() = body.contentLength()
          override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
          override fun isOneShot() = true
        }
        chain.proceed(request.newBuilder().removeHeader("X-Send-Once").method(request.method, once).build())
      }.build()
    }
`;

const withoutCache = `    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)\n`;

/**
 * How phones send what the app asks for. When a connection breaks, Android silently sends a request again: a
 * save, which has the header "X-Send-Once", might then be done twice. And an iPhone answers from its own cache
 * where the platform allows it, even the next person who signs in.
 *
 * @type {import('expo/config-plugins').ConfigPlugin}
 */
module.exports = function withRequests(config) {
  config = withMainApplication(config, (mod) => {
    insertAfter(mod.modResults, /^import com\.facebook\.react\.ReactHost\n/m, imports);
    insertAfter(mod.modResults, /super\.onCreate\(\)\n/, client);
    return mod;
  });
  return withAppDelegate(config, (mod) => {
    insertAfter(mod.modResults, /didFinishLaunchingWithOptions [^{]*\{\n/, withoutCache);
    return mod;
  });
};
