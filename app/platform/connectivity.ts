import NetInfo from '@react-native-community/netinfo';

/** Whether the device has a connection; one that is not known yet counts as there. */
export const connectivity = {
  isConnected: async (): Promise<boolean> => (await NetInfo.fetch()).isConnected !== false,
  /** Tells the state now and at each change; gives the function that ends it. */
  onChange: (listener: (isConnected: boolean) => void): (() => void) =>
    NetInfo.addEventListener((state) => listener(state.isConnected !== false)),
};
