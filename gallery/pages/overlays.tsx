import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Provider, useSelector } from 'react-redux';
import createSagaMiddleware from 'redux-saga';
import { call, put, takeLeading } from 'typed-redux-saga';
import { Api } from '@/api/Api';
import {
  Button,
  ButtonSizes,
  ButtonTypes,
  type CustomBottomSheetHandle,
  IconCheck,
  IconWarning,
  Text,
} from '@/components';
import { LocationPermissionHero } from '@/components/images';
import { DialogGraphics } from '@/constants/dialogs';
import { IntroducedKeys } from '@/constants/introducedKeys';
import { actions } from '@/core/actions';
import { dispatchService } from '@/core/dispatchService';
import { reducers } from '@/core/rootState';
import { selectors } from '@/core/selectors';
import { networkSaga } from '@/device/network/networkSaga';
import { t } from '@/locales';
import {
  BottomModal,
  BottomModalListItem,
  BottomModalSpecialContentTypes,
  BottomModalTypes,
} from '@/overlays/BottomModal';
import { Dialog, type DialogHandle } from '@/overlays/Dialog';
import { FullScreenTransition } from '@/overlays/FullScreenTransition';
import { GlobalDialog } from '@/overlays/GlobalDialog';
import { IntroducableInfoTile } from '@/overlays/IntroducableInfoTile';
import { Overlays } from '@/overlays/Overlays';
import { SourcesSheet } from '@/overlays/SourcesSheet';
import { SystemAlert } from '@/overlays/SystemAlert';
import type { SheetContentHandle } from '@/overlays/sheetContents';
import { Toast } from '@/overlays/Toast';
import { uiSaga } from '@/overlays/uiSaga';
import { Showcase, Specimen } from '../Showcase';

/** The app's own state and the workflows that the overlays work with. */
function createStore() {
  const saga = createSagaMiddleware();
  const store = configureStore({
    reducer: combineReducers(reducers),
    middleware: (defaults) => defaults({ serializableCheck: false, immutableCheck: false }).concat(saga),
  });
  for (const workflow of [uiSaga, networkSaga, signInSaga]) saga.run(workflow);
  return dispatchService.register(store);
}

/** Signs in, while the whole screen is covered. */
const signIn = { type: 'gallery/signIn' };

function* signInSaga() {
  yield* takeLeading(signIn.type, function* () {
    try {
      yield* call(Api.initAuth, 'runner@example.org');
    } catch (error) {
      yield* put(actions.ui.handleError(error, 'AUTH_INIT_FAILED'));
    } finally {
      FullScreenTransition.close();
    }
  });
}

export function OverlaysPage() {
  const [store] = useState(createStore);
  const own = useRef<DialogHandle>(null);
  const sources = useRef<CustomBottomSheetHandle>(null);
  const [log, setLog] = useState<string[]>([]);
  const note = (entry: string) => () => setLog((entries) => [...entries, entry]);
  return (
    <Provider store={store}>
      <Overlays
        sheetContents={{
          [BottomModalSpecialContentTypes.PERSONAL_INFORMATION_PICKER]: (props) => (
            <HeightPicker {...props} onSave={note('saved')} />
          ),
        }}
      >
        <Showcase title="Overlays">
          <Text testID="log" type="text_S" colorKey="grey75">
            {log.join(', ') || 'What follows from an answer is noted here.'}
          </Text>
          <Alerts />
          <Dialogs note={note} openOwn={() => own.current?.open()} />
          <Sheets note={note} openSources={() => sources.current?.open()} />
          <Panels />
          <InLayouts />
        </Showcase>
        <Dialog
          ref={own}
          content={{
            titleKey: 'permissions:applHealthPermissions',
            bodyKey: 'permissions:permissionPath',
            actionLabelKey: 'common:gotIt',
          }}
          closeOnPrimaryPress
          showSecondaryButton={false}
        />
        <SourcesSheet
          ref={sources}
          entries={[
            {
              findingsKey: 'noviceRunners',
              author: 'R. O. Nielsen',
              publication: 'J Orthop Sports Phys Ther, 2014',
              link: 'https://pubmed.ncbi.nlm.nih.gov/25155475',
            },
            { findingsKey: 'itsVeryImportant', link: 'https://www.example.org/hydration' },
          ]}
        />
      </Overlays>
    </Provider>
  );
}

type Note = (entry: string) => () => void;

const Opener = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Button label={label} type={ButtonTypes.SECONDARY} size={ButtonSizes.SMALL} onPress={onPress} />
);

function Alerts() {
  const { dispatch } = dispatchService.getStore() ?? {};
  const queued = useSelector(selectors.ui.getAlerts);
  const failRequest = () =>
    Api.initAuth('runner@example.org').catch((error) =>
      dispatch?.(actions.ui.handleError(error, 'unexpected_history')),
    );
  const failThrice = () => {
    for (const work of ['unexpected_history', 'unexpected_trophies', 'unexpected_knowledge'])
      dispatch?.(actions.ui.handleError(new Error('Broken'), work));
  };
  return (
    <Specimen label={`Alerts: ${queued.length} in the queue`} inRow>
      <Opener label="Failed request" onPress={failRequest} />
      <Opener label="Three at once" onPress={failThrice} />
      <Opener
        label="One more in a moment"
        onPress={() => setTimeout(() => dispatch?.(actions.ui.addAlert({ title: 'One more' })), 1000)}
      />
    </Specimen>
  );
}

function Dialogs({ note, openOwn }: { note: Note; openOwn: () => void }) {
  const recovery = {
    content: {
      titleKey: 'workoutsView:yourWorkoutWasInterrupted',
      bodyKey: 'workoutsView:wouldYouLikeToResumeIt',
      actionLabelKey: 'workoutsView:resumeWorkout',
      closeLabelKey: 'workoutsView:dismissWorkout',
    },
    onPress: note('resumed'),
    onCancel: note('dismissed'),
    onHidden: note('hidden'),
    closeOnPrimaryPress: true,
  };
  const location = {
    content: {
      imageSource: LocationPermissionHero,
      titleKey: 'permissions:needToTrackLocation',
      bodyKey: 'permissions:weNeedToKnowYourLocation',
      actionLabelKey: 'permissions:allowLocation',
      closeLabelKey: 'permissions:dismiss',
      titleType: 'title_L',
      isGraphic: true,
    },
    waitsForOthers: true,
  } as const;
  const watch = {
    content: {
      dialogGraphic: DialogGraphics.APPLE_WATCH,
      titleKey: 'devices:connectApple',
      titleType: 'title_L',
      bodyKey: 'devices:setupAWToYourPreferences',
      actionLabelKey: 'devices:getStarted',
      closeLabelKey: 'devices:setupLater',
    },
    closeOnPrimaryPress: true,
  } as const;
  return (
    <Specimen label="Dialogs" inRow>
      <Opener label="Interrupted workout" onPress={() => GlobalDialog.open(recovery)} />
      <Opener label="Permission" onPress={() => GlobalDialog.open(location)} />
      <Opener label="Watch" onPress={() => GlobalDialog.open(watch)} />
      <Opener
        label="Another while it closes"
        onPress={() => {
          const first = GlobalDialog.open(recovery);
          setTimeout(() => {
            GlobalDialog.close();
            GlobalDialog.open(watch);
            // By now, the first dialog has been replaced. Closing it late must not close the second one.
            setTimeout(() => first.close(), 1000);
          }, 1000);
        }}
      />
      <Opener
        label="Permission waits for the answer"
        onPress={() => {
          GlobalDialog.open(recovery);
          GlobalDialog.open(location);
        }}
      />
      <Opener
        label="Two over one background"
        onPress={() =>
          GlobalDialog.open({
            ...location,
            closeWithBackground: false,
            onHidden: () => GlobalDialog.open({ ...watch, onHidden: note('both hidden') }),
          })
        }
      />
      <Opener label="A screen's own" onPress={openOwn} />
      <Opener
        label="The system's"
        onPress={() =>
          SystemAlert.ask({
            title: 'nps:doYouLikeTarvo',
            accept: { label: 'common:yes', onPress: note('yes') },
            refuse: { label: 'common:no', onPress: note('no') },
          })
        }
      />
    </Specimen>
  );
}

/** Gives each alert another text, because an alert that is already shown isn't added again. */
let openedSheets = 0;

function Sheets({ note, openSources }: { note: Note; openSources: () => void }) {
  const question = () => ({
    icon: IconWarning,
    title: 'runView:youAreInRecover',
    body: 'runView:itLooksLikeRecovery',
    buttonLabel: 'runView:stayRecovery',
    buttonCallback: note('stayed'),
    secondaryButtonLabel: 'runView:startWorkout',
    secondaryButtonCallbackOrActions: note('started'),
    cancelActions: [
      actions.ui.addAlert({ title: 'Closed without its main button', body: `Sheet ${++openedSheets}` }),
    ],
  });
  const durations = [10, 20, 30].map((minutes) => ({ key: minutes * 60, label: `${minutes} min` }));
  const subjects = ['notWorking', 'appFeatures', 'generalFeedback'] as const;
  return (
    <Specimen label="Sheets" inRow>
      <Opener label="Question" onPress={() => BottomModal.open(question())} />
      <Opener
        label="Work under way"
        onPress={() => {
          const sheet = BottomModal.open({ ...question(), closeOnSecondary: false, cancelActions: [] });
          sheet.setLoading(true);
        }}
      />
      <Opener
        label="List"
        onPress={() =>
          BottomModal.open({
            type: BottomModalTypes.PLAIN,
            header: 'firstRun:run',
            title: 'planView:chooseDuration',
            body: 'planView:pickTheMostSuitableRun',
            options: durations,
            optionSelectAction: (seconds) => actions.ui.addAlert({ title: `${seconds} seconds` }),
          })
        }
      />
      <Opener
        label="Choice"
        onPress={() =>
          BottomModal.open({
            type: BottomModalTypes.PLAIN,
            header: 'contactSupport:selectSubject',
            options: subjects.map((key) => ({ key, label: t(`contactSupport:${key}`) })),
            listItemType: BottomModalListItem.CONTROL,
            controlItemSelectedKey: 'appFeatures',
            controlItemSelectCallback: (key) => note(key)(),
          })
        }
      />
      <Opener
        label="Picker"
        onPress={() =>
          BottomModal.open({
            type: BottomModalTypes.PLAIN,
            header: 'personalInfo:height',
            headerIcon: IconCheck,
            headerIconColor: 'primary75',
            specialTopContentType: BottomModalSpecialContentTypes.PERSONAL_INFORMATION_PICKER,
            specialContentProps: { type: 'height' },
          })
        }
      />
      <Opener
        label="Higher than the screen"
        onPress={() =>
          BottomModal.open({
            ...question(),
            body: Array<string>(12).fill(t('runView:itLooksLikeRecovery')).join('\n\n'),
          })
        }
      />
      <Opener
        label="Another while it closes"
        onPress={() => {
          const first = BottomModal.open(question());
          first.setLoading(true);
          setTimeout(() => {
            first.close();
            BottomModal.open({ title: 'planView:backOnTrack', body: 'planView:noticedYouHaveBeenInactive' });
            setTimeout(first.close, 1000);
          }, 1000);
        }}
      />
      <Opener
        label="Closed at once"
        onPress={() => {
          BottomModal.open(question());
          BottomModal.close();
        }}
      />
      <Opener label="Sources" onPress={openSources} />
    </Specimen>
  );
}

/** Takes the place of the wheels with which people choose their height in the settings. */
function HeightPicker({ ref, onSave }: { ref: Ref<SheetContentHandle>; onSave: () => void }) {
  useImperativeHandle(ref, () => ({ save: onSave }));
  return (
    <Text type="title_L" center style={{ paddingVertical: 48 }}>
      172 cm
    </Text>
  );
}

function Panels() {
  const { dispatch } = dispatchService.getStore() ?? {};
  return (
    <Specimen label="Full screen" inRow>
      <Opener
        label="Sign in"
        onPress={() => FullScreenTransition.open(t('registerView:finishingUp'), signIn)}
      />
      <Opener
        label="Busy for two seconds"
        onPress={() => {
          dispatch?.(actions.ui.setOnSync.global());
          setTimeout(() => dispatch?.(actions.ui.setOnSync.global(false)), 2000);
        }}
      />
      <Opener label="Update" onPress={() => dispatch?.(actions.app.setAppUpdateFlag(true))} />
    </Specimen>
  );
}

function InLayouts() {
  return (
    <>
      <Specimen label="Toast in a layout">
        <Toast
          title={t('restrictions:lowPowerMode')}
          body={t('restrictions:turnOffLowPower')}
          icon={IconWarning}
          secondaryButtonLabel={t('permissions:openSettings')}
        />
      </Specimen>
      <Specimen label="Explained once">
        <IntroducableInfoTile
          introducedKey={IntroducedKeys.ASSESSMENT_EXPLAINER}
          content={{
            body: 'workoutsFullPlan:assessmentRunInNeeded',
            buttons: [{ label: 'workoutsFullPlan:gotIt' }],
          }}
          style={{ marginHorizontal: -16 }}
          frameStyle={{ backgroundColor: '#f5f6f7' }}
        />
      </Specimen>
    </>
  );
}
