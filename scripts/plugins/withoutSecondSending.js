const { AndroidConfig, withMainApplication } = require('expo/config-plugins');

const insertInto = require('./insertInto');

const IMPORTS = [
  'com.facebook.react.modules.network.OkHttpClientProvider',
  'java.util.concurrent.TimeUnit',
  'okhttp3.ConnectionPool',
  'okhttp3.Protocol',
  'okhttp3.RequestBody',
  'okio.BufferedSink',
];

// Over HTTP/2 all requests share one connection, also after it has died with the line. The pool keeps idle ones only
// for a moment: nothing is sent again either if the office has closed the connection meanwhile.
const CODE = `
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .protocols(listOf(Protocol.HTTP_1_1))
        .connectionPool(ConnectionPool(5, 4, TimeUnit.SECONDS))
        .addInterceptor { chain ->
          val request = chain.request()
          val sent = request.body?.let { body ->
            object : RequestBody() {
              override fun contentType() = body.contentType()
              override fun contentLength() = body.contentLength()
              override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
              override fun isOneShot() = true
            }
          }
          chain.proceed(request.newBuilder().method(request.method, sent).build())
        }
        .build()
    }`.slice(1);

/**
 * If the line breaks after a request has arrived, an Android silently sends it again, and the office stores a record
 * twice. With this the app hears that the answer was lost.
 */
module.exports = (config) =>
  withMainApplication(config, (android) => {
    const { modResults } = android;
    modResults.contents = AndroidConfig.CodeMod.addImports(modResults.contents, IMPORTS, false);
    insertInto(android, 'without-second-sending', { before: /^ *loadReactNative\(this\)/, code: CODE });
    return android;
  });
