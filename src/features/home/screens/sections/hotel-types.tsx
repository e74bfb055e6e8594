import { useEffect, useEffectEvent, useRef, useState } from 'react';

import { InView } from '@/components/lists/in-view';
import { navigate } from '@/core/navigation/reference';
import type { HomepageUndecidedArea, HotelTypeCard } from '@/core/records/home';

import { openLink, reportListOrigin, reportPress, reportView } from '../../actions/promotions';
import { HotelTypeCards } from '../../parts/sections/hotel-type-cards';

import { LOWER_MARGIN } from './promotions';

const FIRST_REPORT_MS = 200;

/** Reports each card once: the first two soon after they come into view, the others as they are scrolled to. */
export function HotelTypes({ area }: { area: HomepageUndecidedArea }) {
  const { content = [] } = area;
  const [isInView, setIsInView] = useState(false);
  const reported = useRef(new Set<number>());

  const report = useEffectEvent((indexes: number[]) => {
    for (const index of indexes) {
      const card = content[index];
      if (!card || reported.current.has(index)) continue;
      reported.current.add(index);
      reportView('category_banner', { id: card.id, name: card.title, picture: card.image, index });
    }
  });
  useEffect(() => {
    if (!isInView) return;
    const timer = setTimeout(() => report([0, 1]), FIRST_REPORT_MS);
    return () => clearTimeout(timer);
  }, [isInView]);
  const [seen, setSeen] = useState<number[]>([]);
  const reportFurther = useEffectEvent((indexes: number[]) => isInView && report(indexes));
  useEffect(() => void reportFurther(seen), [seen]);

  function press({ id, title, image, slug }: HotelTypeCard, index: number) {
    reportPress('category_banner', { id, name: title, picture: image, index });
    reportListOrigin('category_list');
    openLink(slug);
  }

  return (
    <InView onInViewChange={setIsInView} lowerMargin={LOWER_MARGIN}>
      <HotelTypeCards
        area={area}
        onPress={press}
        onShowAll={() => navigate('HotelModal', { screen: 'HotelThemes' })}
        onSeen={setSeen}
      />
    </InView>
  );
}
