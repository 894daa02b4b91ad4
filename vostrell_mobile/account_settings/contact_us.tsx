import { StyleSheet, View } from 'react-native';
import { IconButton } from '../../vostrell_ui/buttons/icon_button';
import { ActionView } from '../../vostrell_ui/frame/action_view';
import { DefaultPageScroll } from '../../vostrell_ui/frame/page_scroll';
import { Copy } from '../../vostrell_ui/text/text';
import { VLColors } from '../../vostrell_ui/theme/colors';
import { callNumber } from '../common/call_number';
import { settings } from '../settings';
import { Section } from './section';

const title = 'Contact Us';

interface Line {
  caption?: string;
  phone: string;
  button: string;
  hours: readonly { days?: string; times: readonly string[] }[];
  analyticsText: string;
}

const generalAssistance: Line = {
  phone: settings.phone.customerService,
  button: 'Call general assistance',
  hours: [{ times: ['24x7*', 'Overnights and weekends have limited services available**'] }],
  analyticsText: 'Called_general_assistance',
};

const week = ({ weekdays, saturday }: { weekdays: string; saturday: string }) => [
  { days: 'Weekdays', times: [weekdays] },
  { days: 'Saturday', times: [saturday] },
];

const mobileSupport: readonly Line[] = [
  {
    caption: 'Insurance',
    phone: settings.phone.mobileSupport,
    button: 'Call Insurance',
    hours: week({ weekdays: '8 a.m. - 9 p.m. ET*', saturday: '8:30 a.m. - 5 p.m. ET*' }),
    analyticsText: 'Call_Insurance',
  },
  {
    caption: 'Life & Annuity',
    phone: settings.phone.lifeAndAnnuity,
    button: 'Call life and annuity',
    hours: [{ days: 'Monday - Sunday', times: ['8 a.m. - 11 p.m. ET', '11 p.m. - 8 a.m. ET***'] }],
    analyticsText: 'Call_Life_And_Annuity',
  },
  {
    caption: 'Retirement Plans',
    phone: settings.phone.retirementPlans,
    button: 'Call retirement plans',
    hours: week({ weekdays: '8 a.m. - 11 p.m. ET*', saturday: '9 a.m. - 6 p.m. ET*' }),
    analyticsText: 'Call_Retirement_Plans',
  },
  {
    caption: 'Pet',
    phone: settings.phone.pet,
    button: 'Call pet',
    hours: week({ weekdays: '8 a.m. - 10 p.m. ET*', saturday: '9 a.m. - 6:30 p.m. ET*' }),
    analyticsText: 'Call_PET',
  },
];

const footnotes = [
  '*Holiday hours may vary',
  '**Add or replace a vehicle, get proof of insurance, pay your bill, or schedule a callback for the next business day',
  '***Callback service only',
];

/** The insurer's phone lines and their hours. */
export const ContactUs = () => (
  <ActionView pageTitle={title} statusBarBrightness="dark" color={VLColors.blue}>
    <DefaultPageScroll>
      <Section title="General assistance">
        <PhoneLine {...generalAssistance} />
      </Section>
      <Section title="Mobile support">
        {mobileSupport.map(line => (
          <PhoneLine key={line.button} {...line} />
        ))}
        {footnotes.map(text => (
          <Copy key={text} text={text} fontSize={13} color={VLColors.neutralCool10} />
        ))}
      </Section>
    </DefaultPageScroll>
  </ActionView>
);

const PhoneLine = ({ caption, phone, button, hours, analyticsText }: Line) => (
  <View style={styles.line}>
    <View style={styles.row}>
      <View style={styles.grow}>
        {caption && <Copy text={caption} fontWeight="600" />}
        <Copy text={phone} fontSize={20} />
      </View>
      <IconButton
        icon="phone"
        semanticLabel={button}
        color={VLColors.white}
        style={styles.call}
        onPressed={() => callNumber(phone, { analyticsText, parameters: { page: title } })}
      />
    </View>
    {hours.map(({ days, times }, index) => (
      <View key={index} style={styles.hours}>
        {days && <Copy text={days} fontSize={14} style={styles.days} />}
        <View style={styles.times}>
          {times.map(time => (
            <Copy key={time} text={time} fontSize={14} />
          ))}
        </View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  line: { gap: 4, marginBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  grow: { flex: 1 },
  call: { borderRadius: 22, backgroundColor: VLColors.blue },
  /** In large type the times go under their days. */
  hours: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 10 },
  days: { minWidth: '40%' },
  times: { maxWidth: '100%' },
});
