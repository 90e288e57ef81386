const { readFileSync } = require('node:fs');
const { join } = require('node:path');
const { withPodfile } = require('expo/config-plugins');

/** Faults in packages' iOS sources, for which they have no setting. For this `package.json` has all of them built from source. */
const mendedSources = [
  {
    file: 'expo-video/ios/VideoManager.swift',
    found: 'func setAudioSession() {\n',
    mended: 'func setAudioSession() { if AVAudioSession.sharedInstance().category == .playAndRecord { return }\n',
    fault: 'whenever a video starts or stops, even a muted one, the microphone falls silent',
  },
  {
    file: 'expo-file-system/ios/FileSystemDownloadTask.swift',
    found: 'return delegates[makeKey(session: session, task: task)]\n',
    mended: `if let delegate = delegates[makeKey(session: session, task: task)] { return delegate }
    task.cancel()
    return nil\n`,
    fault:
      'the system goes on with the uploads of an app that it has ended, beside those that the next start begins anew',
  },
  // These two belong together, and can go with version 4.27 of the package.
  {
    file: 'react-native-screens/ios/RNSScreen.mm',
    found: `snapshot.frame = self.view.frame;
    [self.view removeFromSuperview];
    self.view = snapshot;
    [superView addSubview:snapshot];\n`,
    mended: `snapshot.frame = self.view.bounds;
    [self.view addSubview:snapshot];\n`,
    fault: 'from iOS 26 the app takes no more presses once a tab was pressed while a screen slid away',
  },
  {
    file: 'react-native-screens/ios/RNSScreenStack.mm',
    found: '\n  [screenChildComponent removeFromSuperview];',
    mended: '\n  if (screenChildComponent.window == nil) [screenChildComponent removeFromSuperview];',
    fault: 'a screen that slides away is empty',
  },
  // Facebook's own code lacks these two calls from 18.0.2 on. Those in their place do the same in every 18.
  {
    file: 'react-native-fbsdk-next/ios/ExpoAdapterFBSDKNext/FacebookAppDelegate.swift',
    found: `ApplicationDelegate.shared.application(
      application,
      didFinishLaunchingWithOptions: launchOptions
    )`,
    mended: 'ApplicationDelegate.shared.initializeSDK()',
    fault: "an iPhone build with Facebook's keys may fail",
  },
  {
    file: 'react-native-fbsdk-next/ios/ExpoAdapterFBSDKNext/FacebookAppDelegate.swift',
    found: `sourceApplication: options[UIApplication.OpenURLOptionsKey.sourceApplication] as? String,
      annotation: options[UIApplication.OpenURLOptionsKey.annotation]`,
    mended: 'options: options',
    fault: "an iPhone build with Facebook's keys may fail",
  },
  // The rest can go with SDK 58.
  {
    file: 'expo-video/ios/VideoView.swift',
    found: 'playerViewController.beginAppearanceTransition(self.window != nil, animated: true)\n',
    // The semicolon keeps the next install of the pods from finding the line again.
    mended: `playerViewController.beginAppearanceTransition(self.window != nil, animated: true);
    playerViewController.endAppearanceTransition()\n`,
    fault: 'from iOS 27 a video on a screen that slides in has no buttons to pause it or to move in it',
  },
  {
    file: 'expo-image-picker/ios/MediaHandler.swift',
    found: 'if itemProvider.canLoadObject(ofClass: PHLivePhoto.self) && options.mediaTypes.contains(.livePhotos) {',
    mended: 'if options.mediaTypes.contains(.livePhotos) && itemProvider.canLoadObject(ofClass: PHLivePhoto.self) {',
    fault: 'from iOS 27.1 each photo and video that is picked ends the app, by a question about live photos',
  },
  {
    file: 'expo-modules-core/ios/Utilities/Utilities.swift',
    found: 'UIApplication.shared.keyWindow?',
    mended: 'SceneGeometry.keyWindow()?',
    fault: 'in an app with scenes neither the photo picker nor the share sheet opens',
  },
  {
    file: 'expo-apple-authentication/ios/AppleAuthenticationRequest.swift',
    found: '= UIApplication.shared.keyWindow else',
    mended: '= SceneGeometry.keyWindow() else',
    fault: "in an app with scenes Apple's sign-in may end the app",
  },
];

const withMendedSources = (config) =>
  withPodfile(config, (podfile) => {
    const patches = mendedSources.map(({ file, found, mended, fault }) => {
      const source = `node_modules/${file}`;
      const complaint = `${source} has changed. Adapt scripts/mendedSources.js, or ${fault}.`;
      const text = readFileSync(join(podfile.modRequest.projectRoot, source), 'utf8');
      if (!text.includes(found) && !text.includes(mended)) throw new Error(complaint);
      // The pods may be installed again after an upgrade, with no prebuild before it.
      return [
        `source_file = File.join(__dir__, ${JSON.stringify(`../${source}`)})`,
        `File.write(source_file, File.read(source_file).sub(${JSON.stringify(found)}, ${JSON.stringify(mended)}))`,
        `raise ${JSON.stringify(complaint)} unless File.read(source_file).include?(${JSON.stringify(mended)})`,
      ].join('\n');
    });
    const patch = patches.join('\n');
    const { contents } = podfile.modResults;
    if (!contents.includes(patch)) podfile.modResults.contents = `${patch}\n${contents}`;
    return podfile;
  });

module.exports = { withMendedSources };
