import ExpoModulesCore
import SafariServices
import WebKit

public class WebDataModule: Module {
  public func definition() -> ModuleDefinition {
    Name("WebData")

    AsyncFunction("clear") { @MainActor () async throws in
      // The answers to the application's own requests.
      URLCache.shared.removeAllCachedResponses()
      await WKWebsiteDataStore.default().removeData(
        ofTypes: WKWebsiteDataStore.allWebsiteDataTypes(),
        modifiedSince: .distantPast
      )
      // The pages that opened over the application.
      await SFSafariViewController.DataStore.default.clearWebsiteData()
    }
  }
}
