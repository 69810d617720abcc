const { copyFileSync, mkdirSync, readFileSync, writeFileSync } = require('node:fs');
const { join } = require('node:path');
const {
  withAppBuildGradle,
  withAppDelegate,
  withDangerousMod,
  withEntitlementsPlist,
  withInfoPlist,
} = require('expo/config-plugins');

const insertAfter = require('./insertAfter');

// What the push service calls on the app's delegate. It finds these methods by their Objective-C
// names, and the three events are the ones that its React Native module listens for.
const delegateMethods = `
  public override func application(
    _ application: UIApplication,
    didRegisterForRemoteNotificationsWithDeviceToken deviceToken: Data
  ) {
    JPUSHService.registerDeviceToken(deviceToken)
    super.application(application, didRegisterForRemoteNotificationsWithDeviceToken: deviceToken)
  }

  @objc(networkDidReceiveMessage:)
  func pushDidReceiveMessage(_ notification: Notification) {
    tellPushModule("J_CUSTOM_NOTIFICATION_EVENT", notification.userInfo)
  }

  @objc(jpushNotificationCenter:willPresentNotification:withCompletionHandler:)
  func pushWillPresent(
    _ center: UNUserNotificationCenter,
    notification: UNNotification,
    completionHandler: @escaping (Int) -> Void
  ) {
    let userInfo = notification.request.content.userInfo
    JPUSHService.handleRemoteNotification(userInfo)
    tellPushModule("J_APNS_NOTIFICATION_ARRIVED_EVENT", userInfo)
    let shown: UNNotificationPresentationOptions = [.banner, .list, .sound, .badge]
    completionHandler(Int(shown.rawValue))
  }

  @objc(jpushNotificationCenter:didReceiveNotificationResponse:withCompletionHandler:)
  func pushDidReceiveResponse(
    _ center: UNUserNotificationCenter,
    response: UNNotificationResponse,
    completionHandler: @escaping () -> Void
  ) {
    let userInfo = response.notification.request.content.userInfo
    JPUSHService.handleRemoteNotification(userInfo)
    tellPushModule("J_APNS_NOTIFICATION_OPENED_EVENT", userInfo)
    completionHandler()
  }

  @objc(jpushNotificationCenter:openSettingsForNotification:)
  func pushOpenSettings(_ center: UNUserNotificationCenter, notification: UNNotification?) {}

  @objc(jpushNotificationAuthorization:withInfo:)
  func pushAuthorization(_ status: Int, info: [AnyHashable: Any]?) {}

  private func tellPushModule(_ event: String, _ userInfo: [AnyHashable: Any]?) {
    NotificationCenter.default.post(name: Notification.Name(event), object: userInfo)
  }
`;

/**
 * The push service brings no config plugin: this one gives it its key and its icon on Android, and on
 * iOS the right to notify and its place in the app's delegate.
 *
 * @type {import('expo/config-plugins').ConfigPlugin<{ appKey: string; channel: string }>}
 */
module.exports = function withJPush(config, { appKey, channel }) {
  config = withAppBuildGradle(config, (mod) => {
    const keys = `manifestPlaceholders += [JPUSH_APPKEY: "${appKey}", JPUSH_CHANNEL: "${channel}"]`;
    insertAfter(mod.modResults, /defaultConfig \{\n/, `        ${keys}\n`);
    return mod;
  });
  config = withDangerousMod(config, [
    'android',
    (mod) => {
      const { platformProjectRoot, projectRoot } = mod.modRequest;
      // 24 points at four times the size. The service looks for it by this name.
      const folder = join(platformProjectRoot, 'app/src/main/res/drawable-xxxhdpi');
      mkdirSync(folder, { recursive: true });
      copyFileSync(
        join(projectRoot, 'assets/push-icon.png'),
        join(folder, 'jpush_notification_icon.png'),
      );
      return mod;
    },
  ]);
  config = withEntitlementsPlist(config, (mod) => {
    mod.modResults['aps-environment'] ??= 'development';
    return mod;
  });
  config = withInfoPlist(config, (mod) => {
    const modes = (mod.modResults.UIBackgroundModes ??= []);
    if (!modes.includes('remote-notification')) modes.push('remote-notification');
    return mod;
  });
  config = withAppDelegate(config, (mod) => {
    insertAfter(mod.modResults, /^import React\n/m, 'import UserNotifications\n');
    insertAfter(mod.modResults, /var reactNativeFactory: .*\n/, delegateMethods);
    return mod;
  });
  return withDangerousMod(config, [
    'ios',
    (mod) => {
      const { platformProjectRoot, projectName } = mod.modRequest;
      const path = join(platformProjectRoot, projectName, `${projectName}-Bridging-Header.h`);
      const header = { contents: readFileSync(path, 'utf8') };
      insertAfter(header, /$/, '\n#import "JPUSHService.h"\n');
      writeFileSync(path, header.contents);
      return mod;
    },
  ]);
};
