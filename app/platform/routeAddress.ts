export interface AddressedRoute {
  routeName: string;
  params?: object;
}

/** In a browser a route has an address of its own; a phone opens one by links alone. */
export const routeAddress = {
  initial: (): AddressedRoute | null => null,
  /** Gives the function that ends listening. */
  onOpen:
    (_listener: (route: AddressedRoute) => void): (() => void) =>
    () => {},
};
