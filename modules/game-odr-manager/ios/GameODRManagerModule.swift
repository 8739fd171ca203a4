import ExpoModulesCore

/// Downloads the app's on-demand resources from the App Store.
public class GameODRManagerModule: Module {
  private let held = HeldRequests()

  public func definition() -> ModuleDefinition {
    Name("GameODRManager")

    Events("download-progress")

    AsyncFunction("getAssetByTag") { (tag: String, fileName: String) async throws -> String in
      let request = NSBundleResourceRequest(tags: [tag])
      // The player is watching the progress bar.
      request.loadingPriority = NSBundleResourceRequestLoadingPriorityUrgent
      let observation = request.progress.observe(\.fractionCompleted) { progress, _ in
        self.sendEvent("download-progress", ["progress": progress.fractionCompleted])
      }
      defer { observation.invalidate() }

      try await request.beginAccessingResources()
      guard let path = request.bundle.path(forResource: fileName, ofType: nil) else {
        throw MissingAssetException(fileName)
      }
      await self.held.hold(request, tag: tag)
      return path
    }
  }
}

/// Keeps requests alive: iOS may delete a resource once its request is released, and the app still has to read the file.
private actor HeldRequests {
  private var requests: [String: NSBundleResourceRequest] = [:]

  func hold(_ request: NSBundleResourceRequest, tag: String) {
    requests[tag] = request
  }
}

private final class MissingAssetException: GenericException<String> {
  override var reason: String {
    "The resource holds no file '\(param)'"
  }
}
