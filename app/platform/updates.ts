import * as Updates from 'expo-updates';
import { restartBy } from './restart';

/** Updates of the application's script over the air. */
export const updates = {
  /** Whether there is one, and whether it can't wait. */
  async check(): Promise<{ isMandatory: boolean } | null> {
    if (!Updates.isEnabled) return null;
    const { manifest } = await Updates.checkForUpdateAsync();
    if (!manifest) return null;
    const { metadata = {} } = manifest as { metadata?: { mandatory?: string } };
    return { isMandatory: metadata.mandatory === 'true' };
  },
  /** Tells the part from 0 to 1 that has arrived. */
  async download(onProgress: (part: number) => void): Promise<void> {
    const listener = Updates.addUpdatesStateChangeListener(({ context }) => {
      if (context.isDownloading) onProgress(context.downloadProgress);
    });
    await Updates.fetchUpdateAsync().finally(() => listener.remove());
  },
  /** Starts the application again with what was downloaded. */
  install: (): Promise<void> => restartBy(Updates.reloadAsync),
};
