import { useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import { NavigationBar } from '@/components/bars/navigation-bar';
import { Card } from '@/components/card';
import { colors } from '@/components/colors';
import { Column } from '@/components/column';
import { Option } from '@/components/option';
import { PillButton } from '@/components/pill-button';
import { Screen } from '@/components/screen';
import { Text } from '@/components/text';
import { Touchable } from '@/components/touchable';
import type { AccountStackRoutes } from '@/core/navigation/routes';
import { settings } from '@/core/settings';
import { FeaturesSvg } from '@/icons/features-svg';
import type { MapHandle } from '@/platform/map/types';

import { handleCallPhone, openOutside } from '../actions/outside';
import { headOffice, headOfficePosition } from '../logic/agency';
import { InformationBlock } from '../parts/information-card';
import { OfficeMap } from '../parts/office-map';

import { ContactForm } from './contact-form';

const forms = [
  { label: 'Müşteri İlişkileri', route: 'CustomerRelationsScreen', testID: 'support-customer-relations-option' },
  {
    label: 'Satış Ofisi Başvuru Formu',
    route: 'SalesOfficeApplicationScreen',
    testID: 'support-sales-office-application-option',
  },
  { label: 'Grup Talep Formu', route: 'GroupRequestFormScreen', testID: 'support-group-request-option' },
] as const;

/** All ways to reach the agency. */
export function SupportScreen() {
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();
  return (
    <Screen
      header={<NavigationBar title="Destek" isMarginHorizontalAuto />}
      scrollProps={{ showsVerticalScrollIndicator: false }}
      contentStyle={styles.page}
    >
      <Column>
        <Card style={styles.callCentre}>
          <FeaturesSvg icon="call-center" width={20} height={20} />
          <View style={styles.number}>
            <Text role="heading" look="strong">
              Çağrı Merkezi
            </Text>
            <Touchable
              testID="support-call-centre-link"
              accessibilityRole="link"
              hitSlop={8}
              onPress={() => handleCallPhone(settings.CALL_CENTRE_NUMBER)}
            >
              <Text look="strong" color={colors.accent}>
                {settings.CALL_CENTRE_NUMBER}
              </Text>
            </Touchable>
          </View>
          <PillButton
            testID="support-call-back-button"
            label="Sizi Arayalım"
            onPress={() => navigation.navigate('CallMeModalScreen')}
            style={styles.callBack}
          />
        </Card>
        <HeadOffice />
        <ContactForm />
        {forms.map(({ label, route, testID }) => (
          <Card key={route} style={styles.link}>
            <Option testID={testID} label={label} iconColor={colors.ink} onPress={() => navigation.navigate(route)} />
          </Card>
        ))}
      </Column>
    </Screen>
  );
}

function HeadOffice() {
  const map = useRef<MapHandle>(null);
  return (
    <Card style={styles.office}>
      <Text role="heading" look="heading">
        Zentravoya Genel Müdürlük
      </Text>
      <OfficeMap
        map={map}
        testID="office-map"
        title="Zentravoya"
        initialRegion={{ ...headOfficePosition, latitudeDelta: 0.01, longitudeDelta: 0.01 }}
        offices={[
          { ...headOfficePosition, id: 'head-office', testID: 'office-map-marker', accessibilityLabel: 'Zentravoya' },
        ]}
        home={{ center: headOfficePosition, zoom: 15 }}
        isStill
        onOpen={() => openOutside(settings.HEAD_OFFICE_MAP_URL)}
        style={styles.map}
      />
      {headOffice.map((information) => (
        <InformationBlock key={information.title} information={information} />
      ))}
    </Card>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 16, backgroundColor: colors.ground },
  callCentre: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  number: { flexGrow: 1, flexBasis: 120, gap: 2 },
  callBack: { minHeight: 44, paddingHorizontal: 18 },
  office: { gap: 16 },
  map: { height: 110, borderRadius: 8 },
  link: { padding: 0, overflow: 'hidden' },
});
