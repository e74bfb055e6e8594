import { useState } from 'react';

import { InView } from '@/components/lists/in-view';
import { navigate } from '@/core/navigation/reference';
import type { HomepageTourArea, HomepageTourCategory } from '@/core/records/home';

import { reportPress, reportView } from '../../actions/promotions';
import { TourTabs } from '../../parts/sections/tour-tabs';

import { LOWER_MARGIN } from './promotions';

export function Tours({ tours, area }: { tours: HomepageTourCategory[]; area?: HomepageTourArea }) {
  const [current, setCurrent] = useState(0);

  function report(index: number) {
    const { id, titlePlain, bannerImage } = tours[index] ?? {};
    reportView('homepage_tur_banner', { id, name: titlePlain, picture: bannerImage, index });
  }

  function open({ id, title = '', bannerImage, bannerWebLink = '' }: HomepageTourCategory, index: number) {
    reportPress('homepage_tur_banner', { id, name: title, picture: bannerImage, index });
    navigate('HotelModal', { screen: 'TourCategories', params: { url: bannerWebLink, title } });
  }

  return (
    <InView onInViewChange={(isInView) => isInView && report(current)} lowerMargin={LOWER_MARGIN}>
      <TourTabs
        tours={tours}
        area={area}
        onTab={(index) => {
          setCurrent(index);
          report(index);
        }}
        onOpen={open}
      />
    </InView>
  );
}
