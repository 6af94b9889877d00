import { useReducer, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector, useStore } from 'react-redux';
import { GrowthbookClient } from '@/analytics/GrowthbookClient';
import { changeBaseUrl } from '@/api/apiClient';
import {
  Button,
  CellWrapper,
  ControlListItem,
  ControlListItemTypes,
  HandledScrollView,
  IconButton,
  IconButtonTypes,
  IconClose,
  LargeHeader,
  Row,
  SectionHeader,
  TDLTextInput,
  Text,
} from '@/components';
import { config, modifyConfig } from '@/config/config';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { goBack } from '@/navigation/navigationService';
import { clipboard } from '@/platform/clipboard';
import { theme } from '@/theme/theme';
import { toNum } from '@/utils/numbers';
import { isValidUrl } from '@/utils/urls';
import { parseZones } from './parseZones';

/** For testers, so its texts are only in English. */
export function DevPanelView() {
  const isSignedIn = Boolean(useSelector(selectors.session.getSessionToken));
  return (
    <View style={styles.screen}>
      <LargeHeader title="Dev Tools" RightAccessory={CloseButton} />
      <HandledScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Values />
        <Features />
        {isSignedIn && <Actions />}
      </HandledScrollView>
    </View>
  );
}

function CloseButton() {
  const t = useText();
  return (
    <IconButton
      label={t('common:close')}
      icon={IconClose}
      type={IconButtonTypes.QUATERNARY}
      onPress={goBack}
      testID="button_close"
    />
  );
}

function Values() {
  const dispatch = useDispatch();
  const streakGoal = useSelector(selectors.streaks.getStreakGoal);
  const zones = useSelector(selectors.user.getHRZones);
  // The configuration isn't in the store, so this draws the view again after a change.
  const [, showNewConfig] = useReducer((count: number) => count + 1, 0);

  const changeServer = (text: string) => {
    if (!isValidUrl(text)) return;
    const url = text.endsWith('/') ? text : `${text}/`;
    modifyConfig({ BASE_URL: url });
    changeBaseUrl(url);
    showNewConfig();
  };
  const changeBot = (url: string) => {
    if (!isValidUrl(url)) return;
    modifyConfig({ CHAT_BOT_URL: url });
    showNewConfig();
  };
  const changeGoal = (goal: string) => {
    if (goal) dispatch(actions.streaks.changeStreakGoal(toNum(goal)));
  };
  const changeZones = (text: string) => {
    const newZones = parseZones(text);
    if (newZones) dispatch(actions.user.setHRZones(newZones));
  };

  return (
    <View style={styles.values}>
      <ValueField name="Base url" id="baseUrl" buttonId="changeUrl" onChange={changeServer} />
      <ValueField name="Chat bot url" id="chatUrl" buttonId="changeBotUrl" onChange={changeBot} />
      <ValueField
        name="Streak goal"
        id="goal"
        buttonId="changeGoal"
        initialValue={streakGoal ? String(streakGoal) : ''}
        isNumber
        onChange={changeGoal}
      />
      <Text>Current url: {config.BASE_URL}</Text>
      <ValueField name="Heart rate zones" id="hrz" buttonId="changeZones" onChange={changeZones} />
      <Text>Current zones: {zones.join(',')}</Text>
      <ValueField
        name="Session token"
        id="token"
        buttonId="changeToken"
        onChange={(token) => dispatch(actions.session.loginFakeUser(token))}
      />
    </View>
  );
}

interface ValueFieldProps {
  name: string;
  id: string;
  buttonId: string;
  initialValue?: string;
  isNumber?: boolean;
  onChange: (text: string) => void;
}

function ValueField({ name, id, buttonId, initialValue = '', isNumber, onChange }: ValueFieldProps) {
  const [text, setText] = useState(initialValue);
  return (
    <View style={styles.field}>
      <TDLTextInput
        value={text}
        onChangeText={setText}
        placeholder={name}
        autoCapitalize="none"
        keyboardType={isNumber ? 'numeric' : 'default'}
        testID={`input_${id}`}
      />
      <Button label="Change" onPress={() => onChange(text)} testID={`button_${buttonId}`} />
    </View>
  );
}

function Features() {
  const features = useSelector(selectors.experiments.getAllFeatures);
  return (
    <>
      <SectionHeader title="Growthbook features" />
      <CellWrapper
        data={features.filter(({ value }) => typeof value === 'boolean' || !value)}
        keyExtractor={({ key }) => key}
        renderCell={({ key, value }) => (
          <ControlListItem
            title={key}
            type={ControlListItemTypes.TOGGLE}
            isActive={value === true}
            onPress={() => GrowthbookClient.overrideFeature(key, !value)}
            testID={`button_${key}`}
          />
        )}
      />
    </>
  );
}

function Actions() {
  const dispatch = useDispatch();
  const { getState } = useStore();
  const token = useSelector(selectors.session.getSessionToken);
  const logOut = () => {
    goBack();
    dispatch(actions.session.logOut());
  };
  return (
    <>
      <SectionHeader title="Actions" />
      <View style={styles.values}>
        <Row style={styles.pair}>
          <Button
            flex={1}
            label="Copy token"
            onPress={() => clipboard.copy(token ?? '')}
            testID="button_copyToken"
          />
          <Button flex={1} label="Logout" onPress={logOut} testID="button_logout" />
        </Row>
        <Row style={styles.pair}>
          <Button
            flex={1}
            label="Undo the first run"
            onPress={() => dispatch(actions.user.undoFirstRun())}
            testID="button_undoTheFirstRun"
          />
          <Button
            flex={1}
            label="Copy app state"
            onPress={() => clipboard.copy(JSON.stringify(getState()))}
            testID="button_copyAppState"
          />
        </Row>
        <Button
          label="Mark first run completed"
          onPress={() => dispatch(actions.user.devDoFirstRun())}
          testID="button_markFRCompleted"
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: theme.colors.nbackground },
  page: { flex: 1 },
  content: { paddingTop: 16, paddingBottom: theme.footerSmall },
  values: { paddingHorizontal: 16, gap: 16 },
  field: { gap: 8 },
  pair: { gap: 16 },
});
