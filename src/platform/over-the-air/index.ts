import * as Updates from 'expo-updates';
import { inTime } from '../in-time';
import type { AvailableUpdate, OverTheAir } from './contract';

export type { AvailableUpdate, UpdatePackage } from './contract';

/** An iPhone would give the service a minute, and the app's start waits for it. */
const LONGEST_CHECK_MS = 10_000;

let downloaded: string | null = null;

const packageId = (manifest: object | undefined) =>
  manifest && 'id' in manifest && typeof manifest.id === 'string' ? manifest.id : '';

const isMandatory = (manifest: object) => {
  const metadata = 'metadata' in manifest ? manifest.metadata : undefined;
  return typeof metadata === 'object' && metadata !== null && Reflect.get(metadata, 'isMandatory') === 'true';
};

const download = async () => {
  const fetched = await Updates.fetchUpdateAsync();
  if (!fetched.isNew) throw new Error('The update could not be fetched.');
  downloaded = packageId(fetched.manifest);
  return { id: downloaded };
};

const available = (manifest: object): AvailableUpdate => ({
  id: packageId(manifest),
  isMandatory: isMandatory(manifest),
  failedInstall: Updates.isEmergencyLaunch,
  download,
});

/** The native side checks each package's signature against the certificate that the build carries. */
export const overTheAir: OverTheAir = {
  // The native side has noted the good start by the time any script runs.
  confirmRunning: async () => undefined,
  check: async (deploymentKey) => {
    Updates.setUpdateRequestHeadersOverride({ 'expo-channel-name': deploymentKey });
    const lateness = new Error('The update service does not answer.');
    const result = await inTime(Updates.checkForUpdateAsync(), LONGEST_CHECK_MS, lateness);
    return result.isAvailable ? available(result.manifest) : null;
  },
  pending: async () => (downloaded === null ? null : { id: downloaded }),
  install: async (_, when) => {
    // A fetched package runs at the next start by itself.
    if (when === 'now') await Updates.reloadAsync();
  },
};
