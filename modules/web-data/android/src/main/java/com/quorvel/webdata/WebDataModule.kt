package com.quorvel.webdata

import android.webkit.WebStorage
import android.webkit.WebView
import androidx.webkit.WebStorageCompat
import androidx.webkit.WebViewFeature
import expo.modules.kotlin.Promise
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

class WebDataModule : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebData")

    AsyncFunction("clear") { promise: Promise ->
      val storage = WebStorage.getInstance()
      if (WebViewFeature.isFeatureSupported(WebViewFeature.DELETE_BROWSING_DATA)) {
        WebStorageCompat.deleteBrowsingData(storage) { promise.resolve() }
      } else {
        // All that an older engine can do: it keeps the pages' service workers.
        storage.deleteAllData()
        // Any view empties the cache of them all.
        appContext.reactContext?.let { context ->
          val view = WebView(context)
          view.clearCache(true)
          view.destroy()
        }
        promise.resolve()
      }
    }.runOnQueue(Queues.MAIN)
  }
}
