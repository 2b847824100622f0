import ExpoModulesCore

/// Closes the sheets of packages that can only open them.
public class SheetCloserModule: Module {
  public func definition() -> ModuleDefinition {
    Name("SheetCloser")

    AsyncFunction("close") {
      let top = self.appContext?.utilities?.currentViewController()
      top?.view.window?.rootViewController?.dismiss(animated: true)
    }
    .runOnQueue(.main)
  }
}
