/*
 * Shows a title and a piece of HTML that the opening page passes in the route params, and requests
 * nothing itself. The HTML goes through cleanHtml first, then HtmlView draws it without the
 * officeTags.
 */
import { NavigationBar } from '@/components/bars/navigation-bar';
import { HtmlView, officeTags } from '@/components/html/html-view';
import { Screen } from '@/components/screen';
import type { HotelModalRoutes, ScreenProps } from '@/core/navigation/routes';

import { cleanHtml } from '../logic/clean-html';

/** A contract, a form or a notice, as the server wrote it. */
export function TextViewScreen({ route }: ScreenProps<HotelModalRoutes, 'TextViewScreen'>) {
  // The content may be missing; the fallback below gives cleanHtml a string even then.
  const { title, content } = route.params;
  return (
    <Screen header={<NavigationBar testID="text-view-navigation-bar" title={title} />}>
      <HtmlView
        testID="text-view-content"
        html={cleanHtml(content ?? '')}
        leftOut={officeTags}
        hasOwnColors
        fontFamily="regular"
        fontSize={14}
        lineHeight={32}
        tags={{ p: { margin: 2 } }}
      />
    </Screen>
  );
}
