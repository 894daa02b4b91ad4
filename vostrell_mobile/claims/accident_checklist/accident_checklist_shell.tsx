/*
 * Runs the accident checklist as a set of guided pages with one more page, the list, behind them.
 * The page controller holds the current index, and the dots, the bottom buttons, the toggle and
 * the pager work through it. The number of completed steps is held here as well, because it links
 * the two views: leaving for the list sets it from the current page, and going back uses it as the
 * page to open. Reports follow from changes of the index, except for the list, which reports
 * itself.
 */
import { type ReactElement, useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { VLPrimaryButton } from '../../../vostrell_ui/buttons/buttons';
import { TextButton } from '../../../vostrell_ui/buttons/text_button';
import { ActionView } from '../../../vostrell_ui/frame/action_view';
import { BottomActionBar } from '../../../vostrell_ui/frame/bottom_action_bar';
import { DefaultPageScroll } from '../../../vostrell_ui/frame/page_scroll';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { DotsIndicator } from '../../common/pager/dots_indicator';
import { usePage, usePageController } from '../../common/pager/page_controller';
import { Pager } from '../../common/pager/pager';
import { Reports } from '../../common/reports';
import { AccidentChecklistListView } from './accident_checklist_list_view';
import { FinishButton } from './checklist_buttons';
import { guidedPages } from './guided_pages';

/** The list view stands behind the guided pages. */
const listView = guidedPages.length;

/** Guides a driver through the first minutes after an accident, page by page or as a list to tick off. */
export function AccidentChecklistShell() {
  const controller = usePageController();
  const current = usePage(controller);
  // Runs from 0 to 6, as the list has six steps and there are seven guided pages. The count of
  // ticked steps is therefore also a valid page index: with three steps ticked, "Guided view"
  // opens index 3.
  const [completedSteps, setCompletedSteps] = useState(0);
  useArrivalReports(current);

  const showList = () => {
    // On index 4 the pages 0 to 3 lie behind the driver, so the list opens with four steps ticked.
    setCompletedSteps(current);
    controller.jumpToPage(listView);
    report('List view');
  };
  // The list must stay last, since listView is the index right after the guided pages.
  const pages = [
    ...guidedPages.map(({ content }) => content),
    <AccidentChecklistListView key="list" completedSteps={completedSteps} onCompleted={setCompletedSteps} />,
  ];
  // With the list at index 7, Back shows on 1 to 6 and Continue on 0 to 5. Index 6 has a
  // FinishButton in its own content, so the bar adds one just for the list.
  return (
    <ActionView
      pageTitle="Accident checklist"
      color={VLColors.teal}
      statusBarBrightness="light"
      bottomBar={
        <BottomActionBar>
          {current > 0 && current < listView && (
            <VLPrimaryButton text="Back" onPressed={() => controller.animateToPage(current - 1)} />
          )}
          {current < listView - 1 && (
            <VLPrimaryButton text="Continue" onPressed={() => controller.animateToPage(current + 1)} />
          )}
          {current === listView && <FinishButton />}
        </BottomActionBar>
      }
    >
      <View style={styles.top}>
        <View style={styles.counterweight} />
        <DotsIndicator
          pageController={controller}
          dotCount={guidedPages.length}
          activeColor={VLColors.teal}
          inactiveColor={VLColors.teal25}
          onDotTap={controller.jumpToPage}
        />
        <View style={styles.toggle}>
          {current === listView ? (
            <TextButton text="Guided view" onPressed={() => controller.jumpToPage(completedSteps)} />
          ) : (
            <TextButton text="List view" onPressed={showList} />
          )}
        </View>
      </View>
      <Pager controller={controller} pages={pages.map(scrolling)} />
    </ActionView>
  );
}

const scrolling = (content: ReactElement) => <DefaultPageScroll insets={styles.page}>{content}</DefaultPageScroll>;

/**
 * "Take pictures" becomes the event Accident_Checklist_Take_pictures, while the page parameter
 * keeps its spaces.
 */
const report = (name: string) =>
  Reports.fireAnalyticsEvent(`Accident_Checklist_${name.replaceAll(' ', '_')}`, {
    parameters: { page: `Accident Checklist - ${name}` },
  });

/** Not for the page that the checklist opens on, which is reported as a screen. */
function useArrivalReports(current: number) {
  const last = useRef(current);
  useEffect(() => {
    // The list has no entry in guidedPages, so without the second test the lookup would give
    // undefined and reading its name would throw.
    if (current !== last.current && current !== listView) report(guidedPages[current].name);
    // Noted for the list as well, so that going back from it counts as an arrival.
    last.current = current;
  }, [current]);
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: 8 },
  toggle: { minWidth: 130, alignItems: 'flex-end' },
  /** Keeps the dots in the middle, and gives way where the toggle would cover them. */
  counterweight: { width: 130, flexShrink: 1 },
  page: { padding: 20, gap: 20 },
});
