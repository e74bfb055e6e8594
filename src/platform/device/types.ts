export interface Device {
  /** Name of the system as the services want it: "android". */
  os: string;
  osVersion: string;
  model: string;
  appName: string;
  appVersion: string;
  /** Package name of the store the app came from; "" when unknown. */
  getInstaller(): Promise<string>;
}
