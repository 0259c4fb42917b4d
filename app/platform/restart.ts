import { reloadAppAsync } from 'expo';

export function restart() {
  reloadAppAsync();
}
