import type { ComponentType } from 'react';
import { StyleSheet } from 'react-native';
import { navigator, page } from '../../base/navigator';
import { Argument } from '../../base/routes';
import { VLOutlineButton } from '../../vostrell_ui/buttons/buttons';
import { VLForm, useVLForm } from '../../vostrell_ui/forms/form';
import { ActionView } from '../../vostrell_ui/frame/action_view';
import { DefaultPageScroll } from '../../vostrell_ui/frame/page_scroll';
import { BodyText } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { FormPage } from './form_page';
import { Choices } from './sections/choices';
import { Confirming } from './sections/confirming';
import { Dialogs } from './sections/dialogs';
import { Frame } from './sections/frame';
import { Icons } from './sections/icons';
import { Lists } from './sections/lists';
import { Notices } from './sections/notices';
import { Places } from './sections/places';
import { Summaries } from './sections/summaries';
import { TextFields } from './sections/text_fields';

/** Each section of the kit, on a page in one of the app's three colours. */
const sections: Record<string, { color: string; content: ComponentType }> = {
  'Buttons and bars': { color: VLColors.green, content: Frame },
  'Texts and notices': { color: VLColors.blue, content: Notices },
  Icons: { color: VLColors.blue, content: Icons },
  'Text fields': { color: VLColors.blue, content: TextFields },
  Choices: { color: VLColors.teal, content: Choices },
  'Lists and pickers': { color: VLColors.blue, content: Lists },
  'Places and appointments': { color: VLColors.teal, content: Places },
  'Sections and summaries': { color: VLColors.teal, content: Summaries },
  Dialogs: { color: VLColors.blue, content: Dialogs },
  'Confirming and switching': { color: VLColors.green, content: Confirming },
};
const form = 'A form';

export const GalleryPage = () => (
  <ActionView pageTitle="Component kit" statusBarBrightness="dark" color={VLColors.blue}>
    <DefaultPageScroll insets={styles.page}>
      <BodyText text="Every element of the app in its states." />
      {[form, ...Object.keys(sections)].map(title => (
        <VLOutlineButton
          key={title}
          text={title}
          onPressed={() => navigator.push(page('gallery', new Argument('/gallerySection', title, title)))}
        />
      ))}
    </DefaultPageScroll>
  </ActionView>
);

export function SectionPage({ title }: { title: string }) {
  const fields = useVLForm();
  if (title === form) return <FormPage />;
  const { color, content: Content } = sections[title];
  return (
    <ActionView pageTitle={title} statusBarBrightness="light" color={color} progress={40}>
      <DefaultPageScroll insets={styles.page}>
        <VLForm form={fields}>
          <Content />
        </VLForm>
      </DefaultPageScroll>
    </ActionView>
  );
}

const styles = StyleSheet.create({ page: { padding: 20, gap: 20 } });
