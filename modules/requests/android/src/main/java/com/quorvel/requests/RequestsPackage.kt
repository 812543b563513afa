package com.quorvel.requests

import android.app.Application
import android.content.Context
import com.facebook.react.modules.network.OkHttpClientProvider
import expo.modules.core.interfaces.ApplicationLifecycleListener
import expo.modules.core.interfaces.Package
import java.io.IOException
import java.io.InterruptedIOException
import java.net.SocketTimeoutException
import java.util.concurrent.TimeUnit.MILLISECONDS
import java.util.concurrent.TimeUnit.NANOSECONDS
import java.util.concurrent.TimeUnit.SECONDS
import okhttp3.Interceptor

/**
 * The library tests a connection only after a silence, which must end before the time of the whole request does. The
 * test takes a second, during which the next request in the queue would still be sent to the dead connection.
 */
private val testSilentConnection = Interceptor { chain ->
  val wholeMs = NANOSECONDS.toMillis(chain.call().timeout().timeoutNanos()).toInt()
  // A conversation's photo has no such time. On a slow line its last part waits in the phone, silent for minutes.
  val silenceMs = if (wholeMs == 0 && chain.request().body != null) 300_000 else wholeMs * 19 / 20
  val limited =
    if (silenceMs == 0) chain
    else chain.withReadTimeout(silenceMs, MILLISECONDS).withWriteTimeout(silenceMs, MILLISECONDS)
  try {
    limited.proceed(chain.request())
  } catch (silence: SocketTimeoutException) {
    Thread.sleep(1100)
    throw silence
  }
}

/**
 * When a connection breaks, the library sends its requests again by itself. A second sign-up would be told that the
 * address is taken: by the first. A connection that was closed while unused breaks at once, and has delivered nothing:
 * only then is a POST sent again.
 */
private val sendPostsOnce = Interceptor { chain ->
  val start = System.nanoTime()
  try {
    chain.proceed(chain.request())
  } catch (failure: IOException) {
    val isLate = System.nanoTime() - start > SECONDS.toNanos(1)
    if (chain.request().method != "POST" || !isLate || failure is SocketTimeoutException) throw failure
    // The library repeats nothing that was interrupted.
    throw InterruptedIOException(failure.message)
  }
}

/**
 * React Native takes the library's limits away. Then an address that leads nowhere keeps the next from being tried, and
 * a connection that has died unnoticed, as on a train's Wi-Fi, is used for a quarter of an hour: nothing loads.
 */
class RequestsPackage : Package {
  override fun createApplicationLifecycleListeners(context: Context?): List<ApplicationLifecycleListener> =
    listOf(
      object : ApplicationLifecycleListener {
        override fun onCreate(application: Application?) =
          OkHttpClientProvider.setOkHttpClientFactory {
            // Without React Native's cache on the disk: our requests ask for fresh answers.
            OkHttpClientProvider.createClientBuilder()
              .connectTimeout(10, SECONDS)
              .readTimeout(60, SECONDS)
              .writeTimeout(60, SECONDS)
              .addInterceptor(testSilentConnection)
              .addNetworkInterceptor(sendPostsOnce)
              .build()
          }
      }
    )
}
