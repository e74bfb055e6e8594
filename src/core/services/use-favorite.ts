import { useRoute } from '@react-navigation/native';

import { openInTabs } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { selectIsLogin, selectUserFavs, setRedirectTo } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { getRedirectTarget, isFavorite, toggleFavorite, type Product } from './favorites';

/** The heart of one product. */
export function useFavorite(product: Product) {
  const isMember = useAppSelector(selectIsLogin);
  const isFilled = isFavorite(useAppSelector(selectUserFavs), product.id);
  const route = useRoute();
  return {
    isMember,
    isFilled,
    toggle: (setLoading?: (isLoading: boolean) => void) => void toggleFavorite(product, setLoading),
    /** Leads back afterwards, to a page with what it is opened with besides. */
    signIn(pageParams?: object) {
      store.dispatch(setRedirectTo(getRedirectTarget(route.name, product, pageParams)));
      openInTabs('AccountStack', 'SignInUp');
    },
  };
}
