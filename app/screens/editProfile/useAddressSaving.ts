import { useState } from 'react';
import { useCommand } from '../../components/basics/useCommand';
import type { Address, Zone } from '../../core/records';
import { useStore } from '../../state/hooks';
import myProfile from '../../state/myProfile';

/** Saves the member's address. `next` learns the zone that it lies in, unless that is blocked. */
export function useAddressSaving(next: (status?: Zone['status']) => void) {
  const { getState } = useStore();
  const [send, isBusy] = useCommand({ tells: true });
  const [isBlocked, setBlocked] = useState(false);
  async function save(address: Partial<Address>) {
    if (!(await send(myProfile.updateAddress(address)))) return;
    const status = getState().myProfile.profile?.zone?.status;
    if (status === 'blocked') setBlocked(true);
    else next(status);
  }
  return {
    save: (address: Partial<Address>) => save({ ...address, status: 'valid', isDefault: false }),
    isBusy,
    blockedZone: { visible: isBlocked, onChange: () => setBlocked(false) },
  };
}
