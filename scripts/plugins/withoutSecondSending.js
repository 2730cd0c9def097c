const { AndroidConfig, withMainApplication } = require('expo/config-plugins');

const insertInto = require('./insertInto');

const IMPORTS = [
  'com.facebook.react.modules.network.OkHttpClientProvider',
  'java.io.IOException',
  'java.net.ProtocolException',
  'java.util.concurrent.TimeUnit',
  'okhttp3.ConnectionPool',
  'okhttp3.Protocol',
];

// Over HTTP/2 all requests share one connection, also after it has died with the line. The pool keeps idle ones only
// for a moment: nothing is sent again either if the office has closed the connection meanwhile. OkHttp repeats nothing
// after a ProtocolException, but still what the office itself sends to another address.
//
// Five requests go to a host at a time, and React Native sets no limits: on a line that hangs, they would hold up all
// others for good. A save is heard for five minutes. Pictures, which are loaded again, have no "Accept".
//
// Progress counts what the phone has taken over. With its usual buffer that is a whole photo at once, and the rest of
// the sending looks like silence.
const CODE = `
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .protocols(listOf(Protocol.HTTP_1_1))
        .connectionPool(ConnectionPool(5, 4, TimeUnit.SECONDS))
        .connectTimeout(20, TimeUnit.SECONDS)
        .readTimeout(5, TimeUnit.MINUTES)
        .addInterceptor { chain ->
          val isPicture = chain.request().header("Accept") == null
          val limited =
            if (isPicture) chain.withConnectTimeout(10, TimeUnit.SECONDS).withReadTimeout(20, TimeUnit.SECONDS)
            else chain
          limited.proceed(chain.request())
        }
        .addNetworkInterceptor { chain ->
          val request = chain.request()
          try {
            if (request.body != null) chain.connection()?.socket()?.sendBufferSize = 128 * 1024
            chain.proceed(request)
          } catch (error: IOException) {
            throw if (request.body == null) error else ProtocolException(error.message)
          }
        }
        .build()
    }`.slice(1);

/**
 * If the line breaks after a request has arrived, an Android silently sends it again, and the office stores a record
 * twice. With this the app hears that the answer was lost, and a line that hangs is given up.
 */
module.exports = (config) =>
  withMainApplication(config, (android) => {
    const { modResults } = android;
    modResults.contents = AndroidConfig.CodeMod.addImports(modResults.contents, IMPORTS, false);
    insertInto(android, 'without-second-sending', { before: /^ *loadReactNative\(this\)/, code: CODE });
    return android;
  });
