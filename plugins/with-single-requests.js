const { withMainApplication } = require('expo/config-plugins');

const START = 'loadReactNative(this)';

/**
 * Android's HTTP client sends a request again by itself when its connection breaks, even a payment that has arrived. It
 * spares those whose body can be read only once. Pings tell it of connections that have died without a word. Idle ones
 * are closed before a server does it, often after 5 s: what is sent into those fails.
 */
module.exports = (config) =>
  withMainApplication(config, (application) => {
    const { modResults } = application;
    if (!modResults.contents.includes(START)) throw new Error(`The generated MainApplication has no ${START}`);
    modResults.contents = modResults.contents.replace(
      START,
      `val clients = com.facebook.react.modules.network.OkHttpClientProvider
    clients.setOkHttpClientFactory {
      clients.createClientBuilder()
        .connectionPool(okhttp3.ConnectionPool(5, 4, java.util.concurrent.TimeUnit.SECONDS))
        .pingInterval(10, java.util.concurrent.TimeUnit.SECONDS)
        .addInterceptor { chain ->
          val request = chain.request()
          val body = request.body?.let {
            object : okhttp3.RequestBody() {
              override fun contentType() = it.contentType()
              override fun contentLength() = it.contentLength()
              override fun writeTo(sink: okio.BufferedSink) = it.writeTo(sink)
              override fun isOneShot() = true
            }
          }
          chain.proceed(request.newBuilder().method(request.method, body).build())
        }
        .build()
    }
    ${START}`,
    );
    return application;
  });
