import type { ProjectConfig } from '@/store/configStore';
import { compareVersion } from '@/utils/version';

type Phone = { version: string | undefined; os: string };

export type VersionUpdate = 'forced' | 'negotiated' | null;

/**
 * Whether the app must be updated, may be, or is new enough. A negotiated update is offered if there was none
 * before, or if the app has since been updated to `promptedVersion`, the one that was offered last.
 */
export function checkVersion(
  config: ProjectConfig,
  promptedVersion: string,
  { version, os }: Phone,
): VersionUpdate {
  if (os !== 'ios' && os !== 'android') return null;
  if (compareVersion(version, config[`${os}ForceUpdateVersion`]) === -1) return 'forced';
  const isOld = compareVersion(version, config[`${os}NegotiateUpdateVersion`]) === -1;
  return isOld && compareVersion(version, promptedVersion) === 0 ? 'negotiated' : null;
}
