import { useRoute } from '@react-navigation/native';

import { openInTabs } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { selectIsLogin, selectUserFavs, setRedirectTo } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { getRedirectTarget, isFavorite, toggleFavorite, type Product } from './favorites';

/** State and presses of a product's heart. */
export function useFavorite(product: Product) {
  const isMember = useAppSelector(selectIsLogin);
  const isFilled = isFavorite(useAppSelector(selectUserFavs), product.id);
  const route = useRoute();
  return {
    isMember,
    isFilled,
    toggle: (setLoading?: (isLoading: boolean) => void) => void toggleFavorite(product, setLoading),
    /**
     * Opens the sign-in, which leads back to this page; `pageParams` is what the page is opened with besides the
     * product.
     */
    signIn(pageParams?: object) {
      store.dispatch(setRedirectTo(getRedirectTarget(route.name, product, pageParams)));
      openInTabs('AccountStack', 'SignInUp');
    },
  };
}
