import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';
import { AccountOptimizationIllustration } from '@/icons/AccountOptimizationIllustration';
import * as accountMenu from '@/icons/accountMenu';
import * as approval from '@/icons/approval';
import * as attendance from '@/icons/attendance';
import { glyphs } from '@/icons/CustomIcon';
import * as camera from '@/icons/camera';
import * as charts from '@/icons/charts';
import * as checkboxes from '@/icons/checkboxes';
import * as clocking from '@/icons/clocking';
import * as comments from '@/icons/comments';
import * as companySetup from '@/icons/companySetup';
import * as controls from '@/icons/controls';
import * as dialogs from '@/icons/dialogs';
import * as editor from '@/icons/editor';
import * as emptyStates from '@/icons/emptyStates';
import * as fields from '@/icons/fields';
import * as files from '@/icons/files';
import * as flags from '@/icons/flags';
import * as heardAbout from '@/icons/heardAbout';
import * as homeTab from '@/icons/homeTab';
import * as introScenes from '@/icons/introScenes';
import { JoinTeamIllustration } from '@/icons/JoinTeamIllustration';
import * as lists from '@/icons/lists';
import * as location from '@/icons/location';
import * as managerTools from '@/icons/managerTools';
import * as map from '@/icons/map';
import { NotificationIllustration } from '@/icons/NotificationIllustration';
import * as news from '@/icons/news';
import * as notifications from '@/icons/notifications';
import * as onboardingSteps from '@/icons/onboardingSteps';
import * as organization from '@/icons/organization';
import * as payroll from '@/icons/payroll';
import * as phone from '@/icons/phone';
import * as photos from '@/icons/photos';
import { projectIconOf, projectIcons } from '@/icons/projects';
import * as records from '@/icons/records';
import * as reports from '@/icons/reports';
import * as requestDetail from '@/icons/requestDetail';
import * as requests from '@/icons/requests';
import { SignupOptionsIllustration } from '@/icons/SignupOptionsIllustration';
import * as salaryAdvance from '@/icons/salaryAdvance';
import * as schedule from '@/icons/schedule';
import * as security from '@/icons/security';
import * as shifts from '@/icons/shifts';
import * as signIn from '@/icons/signIn';
import * as signs from '@/icons/signs';
import * as tasks from '@/icons/tasks';
import * as workplaces from '@/icons/workplaces';
import { theme } from '@/theme';
import { Text } from '@/ui/Text';
import { Grid, Section, Specimen } from './Section';

const { IconApp, ...signInIcons } = signIn;
const { SetupCompleteIllustration, ...organizationIcons } = organization;

type Family = Readonly<Record<string, ComponentType>>;

const icons: Readonly<Record<string, Family>> = {
  Signs: { ...signs, ...controls },
  CustomIcon: glyphs,
  Lists: { ...lists, ...checkboxes },
  Forms: fields,
  'Photos, files, maps': { ...photos, ...camera, ...files, ...map },
  'Rows and cards': records,
  Requests: { ...requests, ...requestDetail, ...approval },
  'Schedules and shifts': { ...schedule, ...shifts },
  'Clock records': attendance,
  'Home tab': homeTab,
  'First steps': onboardingSteps,
  'Account menu': accountMenu,
  'Manager tools': { ...managerTools, ...organizationIcons },
  'News and notifications': { ...news, ...notifications },
  'Texts and comments': { ...editor, ...comments },
  Tasks: tasks,
  Projects: Object.fromEntries(projectIcons.map(name => [name, projectIconOf(name) ?? View])),
  'Reports and payslips': { ...reports, ...charts, ...payroll },
  'Sign-in': { ...signInIcons, ...phone, ...security, ...workplaces, ...flags },
  'How someone heard of us': heardAbout,
};

const pictures: Family = {
  ...dialogs,
  ...emptyStates,
  ...clocking,
  ...location,
  ...companySetup,
  IconApp,
  SignupOptionsIllustration,
  JoinTeamIllustration,
  AccountOptimizationIllustration,
  SetupCompleteIllustration,
  NotificationIllustration,
  ...introScenes,
  ...salaryAdvance,
};

const backgrounds = [theme.white, theme.background, theme.colorPrimary];

/** A drawing enlarged, and in its own size on each background. */
const Icon = ({ name, of: Drawing }: { readonly name: string; readonly of: ComponentType }) => (
  <View style={styles.icon}>
    <div style={{ zoom: 2, display: 'flex', height: 48, alignItems: 'center', justifyContent: 'center' }}>
      <Drawing />
    </div>
    <View style={styles.backgrounds}>
      {backgrounds.map(backgroundColor => (
        <View key={backgroundColor} style={[styles.background, { backgroundColor }]}>
          <Drawing />
        </View>
      ))}
    </View>
    <Text size={12} color="neutral60" align="center" style={styles.name}>
      {name.replaceAll(/(?=[A-Z])/g, '\u200b')}
    </Text>
  </View>
);

export const Drawings = () => (
  <>
    {Object.entries(icons).map(([title, family]) => (
      <Section key={title} title={title}>
        <Grid>
          {Object.entries(family).map(([name, Drawing]) => (
            <Icon key={name} name={name} of={Drawing} />
          ))}
        </Grid>
      </Section>
    ))}
    <Section title="Pictures">
      <View style={styles.pictures}>
        {Object.entries(pictures).map(([name, Drawing]) => (
          <Specimen key={name} title={name}>
            <Drawing />
          </Specimen>
        ))}
      </View>
    </Section>
  </>
);

const styles = StyleSheet.create({
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: 16 },
  icon: {
    borderWidth: 1,
    borderColor: theme.colorNeutral10,
    borderRadius: theme.radiusSmall,
    overflow: 'hidden',
  },
  backgrounds: { flexDirection: 'row', borderTopWidth: 1, borderColor: theme.colorNeutral10 },
  background: { flex: 1, height: 48, alignItems: 'center', justifyContent: 'center' },
  name: { paddingVertical: 4, paddingHorizontal: 4 },
});
