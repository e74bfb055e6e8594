import Constants from 'expo-constants';

interface JoinedServices {
  firebase?: boolean;
  maps?: boolean;
  attribution?: boolean;
  marketingPush?: boolean;
}

/** Outside services for which this build has keys, as app.config.ts found them. The others have no native part. */
export const joinedServices: JoinedServices = Constants.expoConfig?.extra?.services ?? {};
