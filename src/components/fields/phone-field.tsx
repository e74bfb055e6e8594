import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { colors } from '@/components/colors';
import { CustomPickerModal } from '@/components/pickers/custom-picker-modal';
import { getSmallScreenSize } from '@/components/size-classes';
import { Text } from '@/components/text';
import { TextField } from '@/components/text-field';
import { Touchable } from '@/components/touchable';
import { TURKEY } from '@/core/helpers/phone';
import { makeSlug } from '@/core/helpers/text';
import { Drawing } from '@/icons/drawing';

import { CountryFlag, flagOf } from './country-flag';
import { FieldFrame } from './field-frame';
import { acceptPhoneEdit, countryOf } from './phone-edit';
import type { TypingProps } from './use-form';

export interface PhoneFieldProps extends TypingProps {
  /** The number without its calling code. */
  value?: string;
  /** Gets the number as it was typed. A text with a country's code reports that first, in the same event. */
  onChangeFormattedText: (text: string, callingCode: string) => void;
  /** Called at the start and at each choice of a country. */
  setSelectedCountryPrefix: (root: string) => void;
  /** Calling code that was reported last, for a field that shows a number again or is emptied. */
  selectedCountryPrefix?: string;
  placeholder?: string;
  /** Placeholder of the search in the list of countries. */
  searchPlaceholder?: string;
  error?: boolean;
  errorText?: string;
  onFocus?: () => void;
  testID?: string;
}

interface LookProps {
  color?: string;
  backColor?: string;
  /** Shows only flag and caret before the number. */
  hidesCallingCode?: boolean;
}

interface CountryItem {
  value: string;
  label: string;
  root: string;
}

async function loadCountries(): Promise<CountryItem[]> {
  const { countries } = await import('./countries');
  return countries.map(([code, name, root]) => ({ value: code, root, label: `${flagOf(code)}  ${name} (${root})` }));
}

/** Other codes need the list of countries to find their flag. */
const countryWith = (root: string) => ({ value: root === TURKEY ? 'TR' : '', root });

export function PhoneField({
  value = '',
  onChangeFormattedText,
  setSelectedCountryPrefix,
  selectedCountryPrefix = TURKEY,
  placeholder = 'Telefon Numarası',
  searchPlaceholder = 'Ülke Ara',
  error,
  errorText,
  onFocus,
  testID,
  color = colors.hint,
  backColor,
  hidesCallingCode = false,
  ...typing
}: PhoneFieldProps & LookProps) {
  const [country, setCountry] = useState(countryWith(selectedCountryPrefix));
  const [countries, setCountries] = useState<CountryItem[]>();
  const [isListOpen, setIsListOpen] = useState(false);
  const [query, setQuery] = useState('');
  const [wasRefused, setWasRefused] = useState(false);

  const [callersPrefix, setCallersPrefix] = useState(selectedCountryPrefix);
  if (callersPrefix !== selectedCountryPrefix) {
    setCallersPrefix(selectedCountryPrefix);
    if (country.root !== selectedCountryPrefix) setCountry(countryWith(selectedCountryPrefix));
  }

  const start = useEffectEvent(() => void setSelectedCountryPrefix(country.root));
  useEffect(() => start(), []);

  // Only the flag waits for the list.
  const flag = country.value || countryOf(country.root, countries ?? [])?.value || '';
  useEffect(() => {
    if (!country.value) loadCountries().then(setCountries, () => {});
  }, [country]);

  function openList() {
    setQuery('');
    setIsListOpen(true);
    if (!countries) loadCountries().then(setCountries, () => setIsListOpen(false));
  }

  function choose(next: typeof country) {
    setCountry(next);
    setSelectedCountryPrefix(next.root);
  }

  function pick(item: CountryItem) {
    setIsListOpen(false);
    choose(item);
    if (item.root === country.root) return;
    // What was refused may have been the end of a number that is longer abroad.
    if (wasRefused) onChangeFormattedText('', item.root);
    setWasRefused(false);
  }

  function edit(text: string) {
    const accepted = acceptPhoneEdit(text, value, country.root);
    // A blank leaves the number as it was.
    if (accepted?.text !== value) setWasRefused(!accepted);
    if (!accepted) return;
    if (accepted.callingCode !== country.root) choose(countryWith(accepted.callingCode));
    onChangeFormattedText(accepted.text, accepted.callingCode);
  }

  const id = testID ?? 'phone-input';
  return (
    <>
      <FieldFrame
        error={error}
        errorColor={colors.errorFrame}
        errorText={errorText}
        errorStyle={hidesCallingCode && styles.errorBelow}
        style={{ backgroundColor: backColor }}
      >
        <View style={styles.row}>
          <Touchable
            testID={`${id}-country-button`}
            accessibilityLabel={`Ülke kodu ${country.root}`}
            onPress={openList}
            style={[styles.country, !hidesCallingCode && styles.withCode]}
          >
            <CountryFlag code={flag} />
            {hidesCallingCode ? (
              <Drawing name="chevron-down" width={10} color={colors.hint} />
            ) : (
              <>
                <Text fontSize={15} color={color}>
                  {country.root}
                </Text>
                <Drawing name="chevron-down" width={12} color={color} />
                <View style={styles.divider} />
              </>
            )}
          </Touchable>
          <TextField
            testID={testID}
            accessibilityLabel={testID}
            accessibilityHint={placeholder}
            keyboardType="number-pad"
            placeholder={placeholder}
            value={value}
            onChangeText={edit}
            onFocus={onFocus}
            {...typing}
            style={[styles.number, { color }]}
          />
        </View>
      </FieldFrame>
      <CustomPickerModal
        visible={isListOpen}
        onClose={() => setIsListOpen(false)}
        items={countries?.filter((item) => makeSlug(item.label).includes(makeSlug(query))) ?? []}
        value={flag}
        onSelect={pick}
        modalTitle="Ülke"
        emptyText={countries ? 'Ülke Bulunamadı' : 'Yükleniyor...'}
        itemColor={color}
        searchable
        searchPlaceholder={searchPlaceholder}
        searchQuery={query}
        setSearchQuery={setQuery}
        testID={`${id}-countries`}
      />
    </>
  );
}

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  country: { flexDirection: 'row', alignItems: 'center', alignSelf: 'stretch', gap: 8, marginRight: 12 },
  withCode: { width: '40%' },
  divider: { width: 1, height: 24, marginLeft: 'auto', backgroundColor: colors.line },
  // The placeholder has to fit.
  number: { flex: 1, alignSelf: 'stretch', fontSize: getSmallScreenSize(14, 13) },
  errorBelow: { marginTop: 8, marginBottom: 0 },
});
