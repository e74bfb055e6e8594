/*
 * Draws the account menu as groups of rows, with help for everybody, and the member rows and the
 * logout only after login. The rows come from tables in which each names its route, and draw
 * connects that route with the open callback. Rows sets the dividers and leaves the drawing to the
 * function it is given. That lets drawMemberRow replace one row by a folding submenu for club
 * members, whose open state is the only state here.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { Option, type OptionProps } from '@/components/option';
import type { AccountStackRoutes } from '@/core/navigation/routes';

/** Routes of the menu. */
export type MenuRoute = Extract<
  keyof AccountStackRoutes,
  | 'AccountInfo'
  | 'Reservations'
  | 'WhatIsZvClub'
  | 'LoyaltyAccountDetail'
  | 'PasswordUpdate'
  | 'Permissions'
  | 'SupportScreen'
  | 'SalesOfficesScreen'
  | 'AboutUs'
>;

/**
 * Has no onPress, because draw makes it from the route. The testID has to be unique within a
 * table, as Rows takes it as the key.
 */
interface Row extends Omit<OptionProps, 'onPress'> {
  route: MenuRoute;
}

/**
 * The club row shows an image in place of a label and icon. MenuSection finds it by its testID, so
 * a change to that text has to be made there too, or club members would lose the submenu.
 */
const memberRows: Row[] = [
  { label: 'Hesap Ayarlarım', icon: 'settings', testID: 'account-info-option', route: 'AccountInfo' },
  { label: 'Rezervasyonlarım', icon: 'bell', testID: 'account-reservations-option', route: 'Reservations' },
  { image: true, imageStyle: { marginLeft: 0 }, testID: 'account-zv-club-option', route: 'WhatIsZvClub' },
  { label: 'Güvenlik Ayarları', icon: 'lock', testID: 'account-password-option', route: 'PasswordUpdate' },
  { label: 'İzinlerim', icon: 'authorise', testID: 'account-reviews-option', route: 'Permissions' },
];

/**
 * Rows of the submenu. The first leads to the same route that other members reach straight from
 * the club row.
 */
const clubRows: Row[] = [
  { label: 'VA Rude Nedir?', testID: 'account-club-info-option', route: 'WhatIsZvClub' },
  { label: 'Hesap Geçmişim', testID: 'account-club-history-option', route: 'LoyaltyAccountDetail' },
];

const helpRows: Row[] = [
  { label: 'Destek', icon: 'phone', testID: 'account-contact-option', route: 'SupportScreen' },
  {
    label: 'Satış Ofislerimiz',
    icon: 'sale-office',
    testID: 'account-sales-offices-option',
    route: 'SalesOfficesScreen',
  },
  { label: 'Hakkımızda', icon: 'about-us', testID: 'account-about-us-option', route: 'AboutUs' },
];

interface MenuSectionProps {
  isLogin: boolean;
  isLoyaltyMember: boolean;
  open: (route: MenuRoute) => void;
  onLogout: () => void;
}

export function MenuSection({ isLogin, isLoyaltyMember, open, onLogout }: MenuSectionProps) {
  const [subMenuOpen, setSubMenuOpen] = useState(false);
  // Folds the submenu when the membership ends, for example at logout, so that it isn't still open
  // for the next club member. React allows a component to set its own state while rendering and
  // renders again at once; the check of subMenuOpen keeps this from repeating endlessly.
  if (subMenuOpen && !isLoyaltyMember) setSubMenuOpen(false);

  // The route is taken out of the row first, so that it isn't passed on to Option as a prop.
  const draw = ({ route, ...row }: Row) => <Option {...row} onPress={() => open(route)} />;
  const drawMemberRow = (row: Row) => {
    if (!isLoyaltyMember || row.testID !== 'account-zv-club-option') return draw(row);
    // Club members find its pages further below.
    return (
      <>
        <Option
          {...row}
          arrowDirection="down"
          isExpanded={subMenuOpen}
          onPress={() => setSubMenuOpen(!subMenuOpen)}
          style={subMenuOpen && styles.unfolded}
        />
        {subMenuOpen && (
          <View style={styles.subMenu}>
            <Rows rows={clubRows} draw={(each) => draw({ ...each, textStyle: styles.small, style: styles.subRow })} />
          </View>
        )}
      </>
    );
  };

  return (
    <View style={styles.groups}>
      {isLogin && (
        <Card style={styles.group}>
          <Rows rows={memberRows} draw={drawMemberRow} />
        </Card>
      )}
      <Card style={styles.group}>
        <Rows rows={helpRows} draw={draw} />
      </Card>
      {isLogin && (
        <Card style={styles.group}>
          <Option label="Oturumu Kapat" icon="logout" testID="account-logout-button" onPress={onLogout} />
        </Card>
      )}
    </View>
  );
}

/**
 * The divider belongs to the wrapper, from the second row on. A club row with its open submenu
 * therefore still counts as one row and gets one line above it.
 */
function Rows({ rows, draw }: { rows: Row[]; draw: (row: Row) => React.ReactNode }) {
  return rows.map((row, index) => (
    <View key={row.testID} style={index > 0 && styles.after}>
      {draw(row)}
    </View>
  ));
}

const styles = StyleSheet.create({
  groups: { gap: 20 },
  group: { padding: 0, overflow: 'hidden' },
  after: { borderTopWidth: 1, borderTopColor: colors.separator },
  unfolded: { backgroundColor: colors.tint },
  subMenu: { borderTopWidth: 1, borderTopColor: colors.separator, backgroundColor: colors.ground },
  subRow: { paddingVertical: 14, paddingLeft: 32 },
  small: { fontSize: 12 },
});
