import { useEffect, useState } from 'react';

import { configStore } from '@/store/configStore';
import { globalStore } from '@/store/globalStore';
import { getOS, getVersion } from '@/utils/version';

import { checkVersion, type VersionUpdate } from './checkVersion';
import { UpdateNote } from './UpdateNote';

/** Looks once whether the app is too old, and if so asks for an update. */
export function VersionUpdateModal() {
  const [update, setUpdate] = useState<VersionUpdate>(findUpdate);
  useEffect(rememberVersion, []);
  if (!update) return null;
  const isNegotiated = update === 'negotiated';
  return <UpdateNote onLater={isNegotiated ? () => setUpdate(null) : undefined} />;
}

function findUpdate(): VersionUpdate {
  const { projectConfig } = configStore.getState();
  const { promptedVersion } = globalStore.getState();
  return checkVersion(projectConfig, promptedVersion, { version: getVersion(), os: getOS() });
}

/** The version that was offered now is not offered again. */
function rememberVersion() {
  const os = getOS();
  const isPhone = os === 'ios' || os === 'android';
  const offered = isPhone && configStore.getState().projectConfig[`${os}NegotiateUpdateVersion`];
  globalStore.setState({ promptedVersion: offered || '' });
}
