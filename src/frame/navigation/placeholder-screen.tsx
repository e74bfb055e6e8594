import { navigate } from '@/core/navigation/reference';

import { NoticePage } from './notice-page';

/** Stands where a page is still to come, so that no press leads nowhere. */
export function placeholder(title: string) {
  return function Placeholder() {
    return (
      <NoticePage
        testID="placeholder"
        title={title}
        headline="Bu sayfa hazırlanıyor"
        line="Çok yakında burada olacak."
        button={{
          label: 'Ana Sayfa',
          onPress: () => navigate('TabNavigator', { screen: 'Home' }),
          testID: 'placeholder-home-button',
        }}
      />
    );
  };
}
