import { VLListDivider } from '../../../vostrell_ui/frame/list_divider';
import { AlertBox } from '../../../vostrell_ui/notices/alert_box';
import { ContentSpinner } from '../../../vostrell_ui/notices/content_spinner';
import { LoadingBoxLayout } from '../../../vostrell_ui/notices/loading_box_layout';
import { ScrollCollectionError } from '../../../vostrell_ui/notices/scroll_collection_error';
import { SystemDown, SystemError } from '../../../vostrell_ui/notices/system_error';
import { ReadMoreLessText } from '../../../vostrell_ui/text/read_more_less_text';
import { BodyText, Copy, Heading, HelperText, PageHeader } from '../../../vostrell_ui/text/text';
import { VLColors } from '../../../vostrell_ui/theme/colors';
import { NamedIcon } from '../../common/collections/named_icon';
import { Textify } from '../../common/elements/textify';
import { Example } from './example';

const longText =
  'Collision coverage pays for damage to your car when it hits, or is hit by, another car or an object. You choose a deductible, which is the part of each repair that you pay yourself. A higher deductible lowers your premium. Your coverage applies wherever your policy does, also when someone drives your car with your permission.';

export const Notices = () => (
  <>
    <Example of="Texts">
      <PageHeader text="Page header" />
      <Heading text="Heading" />
      <BodyText text="Body text" />
      <Copy text="Copy" />
      <HelperText text="Helper text" />
    </Example>
    <Example of="Rows of a page with details">
      {Textify.biggerHeaderStyleData('92A1174')}
      {Textify.bigHeaderStyleData('92A1174')}
      {Textify.headerStyleData('$142.35', 'Minimum due')}
      {Textify.bodyStyleData('Springfield, IL', 'Garaging address')}
    </Example>
    <Example of="A long text">
      <ReadMoreLessText text={longText} />
    </Example>
    <Example of="A notice">
      <AlertBox icon="warning" color={VLColors.yellowAccent} message="We noticed a charge that looks unusual." />
    </Example>
    <Example of="A title with something that needs attention">
      <NamedIcon label={<Copy text="Bills" fontSize={27} fontWeight="300" />} count={2} />
    </Example>
    <Example of="While something is loaded">
      <LoadingBoxLayout height={60} colorName="blue" />
      <LoadingBoxLayout height={60} colorName="green" />
      <LoadingBoxLayout height={60} colorName="teal" />
      <LoadingBoxLayout height={60} />
      <ContentSpinner />
    </Example>
    <VLListDivider indent={20} />
    <Example of="What could not be loaded">
      <SystemDown />
    </Example>
    <VLListDivider indent={0} />
    <Example of="A whole page that could not be loaded">
      <SystemError />
    </Example>
    <Example of="An empty collection">
      <ScrollCollectionError
        icon="car"
        title="You have no current claims!"
        message="But if you did, you could file and track claims, get roadside assistance and more, all right here."
      />
    </Example>
  </>
);
