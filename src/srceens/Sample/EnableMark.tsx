import { enabledStates } from '@/components/Status/enabledStates';
import { StatusWrapper } from '@/components/Status/StatusWrapper';

/** Whether a part of a sample is in use; nothing when nobody has said so. */
export function EnableMark({ isEnable }: { isEnable: number | null | undefined }) {
  const isKnown = enabledStates.some(({ value }) => value === isEnable);
  return isKnown && <StatusWrapper value={isEnable} options={enabledStates} />;
}
