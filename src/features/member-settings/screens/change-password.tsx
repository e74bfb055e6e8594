import { Screen } from '@/components/screen';
import { Text } from '@/components/text';

/** Nothing leads here: members change their password on the route "PasswordUpdate". */
export const ChangePassword = () => (
  <Screen>
    <Text>ChangePassword</Text>
  </Screen>
);
