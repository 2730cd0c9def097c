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
const CODE = `
    OkHttpClientProvider.setOkHttpClientFactory {
      OkHttpClientProvider.createClientBuilder()
        .protocols(listOf(Protocol.HTTP_1_1))
        .connectionPool(ConnectionPool(5, 4, TimeUnit.SECONDS))
        .addNetworkInterceptor { chain ->
          try {
            chain.proceed(chain.request())
          } catch (error: IOException) {
            throw if (chain.request().body == null) error else ProtocolException(error.message)
          }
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
