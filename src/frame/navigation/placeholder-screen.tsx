import { navigate } from '@/core/navigation/reference';

import { NoticePage } from './notice-page';

/** Screen for a route whose page doesn't exist yet. */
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
