import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';
import { insert } from './insert';

const FIREBASE = 'FirebaseApp.configure()';

/** Before 27.1, Firebase's own plugin doesn't find its place in this SDK's template, and only warns. */
export const withFirebaseStart: ConfigPlugin = config =>
  withAppDelegate(config, mod => {
    const { contents } = mod.modResults;
    if (!contents.includes(FIREBASE))
      mod.modResults.contents = insert(contents, 'firebase-start', LAUNCHED, `    ${FIREBASE}`, 0);
    return mod;
  });

const LAUNCHED = /return super\.application\(application, didFinishLaunchingWithOptions/;

const START = `    keepPhotosOutOfBackups()
    // For the user, iOS opens a window at once. It opens none for work in the background.
    DispatchQueue.main.asyncAfter(deadline: .now() + 1) { self.startWithoutWindow() }`;

const METHODS = `extension AppDelegate: AppControllerDelegate {
  /// The photos of clock events that wait for the network.
  func keepPhotosOutOfBackups() {
    var folder = URL.documentsDirectory.appending(path: "offline_image", directoryHint: .isDirectory)
    var values = URLResourceValues()
    values.isExcludedFromBackup = true
    try? FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
    try? folder.setResourceValues(values)
  }

  /// Otherwise only a window starts the script, and positions and waiting clock events would wait for one.
  func startWithoutWindow() {
    guard window == nil else { return }
    AppController.initializeWithoutStarting()
    let updates = AppController.sharedInstance
    guard updates.isActiveController else { return startScript() }
    updates.delegate = self
    updates.start()
  }

  func appController(_ updates: AppControllerInterface, didStartWithSuccess success: Bool) {
    guard window != nil else { return startScript() }
    // A window has opened in the meantime. It waits for the same news.
    for case let handler as AppControllerDelegate in ExpoAppDelegateSubscriberRepository.reactDelegateHandlers {
      handler.appController(updates, didStartWithSuccess: success)
    }
  }

  /// A window that opens later shows the same script.
  private func startScript() {
    guard let factory = reactNativeFactory else { return }
    factory.rootViewFactory.initializeReactHost(
      withLaunchOptions: nil,
      bundleConfiguration: factory.bundleConfiguration,
      devMenuConfiguration: factory.devMenuConfiguration ?? RCTDevMenuConfiguration.default()
    )
  }
}
`;

/** Starts the script on iPhones also when there is no window. */
export const withBackgroundStart: ConfigPlugin = config =>
  withAppDelegate(config, mod => {
    const imported = insert(
      mod.modResults.contents,
      'updates',
      /^import React$/m,
      'internal import EXUpdates',
    );
    const started = insert(imported, 'background-start', LAUNCHED, START, 0);
    const anchor = /^class ReactNativeDelegate/m;
    mod.modResults.contents = insert(started, 'background-start-methods', anchor, METHODS, 0);
    return mod;
  });
