import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import {
  Button,
  ButtonTypes,
  IconClose,
  IconWarning,
  PaginatedContainer,
  RegularHeader,
  TDLFooter,
} from '@/components';
import type { DeleteReasons } from '@/constants/support';
import { actions } from '@/core/actions';
import { selectors } from '@/core/selectors';
import { useText } from '@/locales';
import { goBack } from '@/navigation/navigationService';
import { Routes } from '@/navigation/routes';
import { useBackHandler } from '@/navigation/useBackHandler';
import { BottomModal } from '@/overlays/BottomModal';
import { DeleteAccount } from './DeleteAccount';
import { DeleteGoodbye } from './DeleteGoodbye';
import { DeleteReasonsSelector } from './DeleteReasonsSelector';

const pages = ['reasons', 'delete', 'goodbye'] as const;

/**
 * Asks for the reason, says what is lost, and ends with a goodbye. Once the account is deleted, people can only go on
 * to the sign-in.
 */
export function DeleteAccountView() {
  const t = useText('deleteAccount');
  const dispatch = useDispatch();
  const [reason, setReason] = useState<DeleteReasons>();
  const [hasReadOn, setReadOn] = useState(false);
  const isBusy = useSelector(selectors.ui.getOnSync.user).loading;
  const isDeleted = useSelector(selectors.user.getAccountDeleted);
  const page = isDeleted ? 'goodbye' : hasReadOn ? 'delete' : 'reasons';

  const logOut = () => dispatch(actions.session.logOut());
  const leave = () => {
    if (isDeleted) logOut();
    else if (isBusy) return;
    else if (hasReadOn) setReadOn(false);
    else goBack();
  };
  useBackHandler(Routes.DeleteAccount, leave);

  const askToDelete = () => {
    if (!reason) return;
    BottomModal.open({
      icon: IconWarning,
      title: 'deleteAccount:deleteAccount',
      body: 'deleteAccount:areYouSureToDelete',
      buttonLabel: 'deleteAccount:deleteAccount',
      buttonActions: [actions.user.postDeleteAccount(reason)],
      secondaryButtonLabel: 'deleteAccount:keepAccount',
      secondaryButtonCallbackOrActions: goBack,
    });
  };

  return (
    <View style={styles.screen}>
      {isDeleted ? (
        <RegularHeader withBackIcon={false} />
      ) : (
        <RegularHeader
          title={t('deleteAccount')}
          onGoBack={leave}
          rightIcon={IconClose}
          rightName={t('common:close')}
          disabled={isBusy}
        />
      )}
      <PaginatedContainer currentIndex={pages.indexOf(page)}>
        <DeleteReasonsSelector pageKey="reasons" selected={reason} onSelect={setReason} />
        <DeleteAccount pageKey="delete" />
        <DeleteGoodbye pageKey="goodbye" />
      </PaginatedContainer>
      <TDLFooter>
        {isDeleted ? (
          <Button label={t('done')} isLoading={isBusy} onPress={logOut} testID="button_done" />
        ) : (
          <Button
            type={ButtonTypes.TERTIARY}
            label={t(hasReadOn ? 'deleteAccount' : 'continue')}
            disabled={!reason || isBusy}
            isLoading={isBusy}
            onPress={hasReadOn ? askToDelete : () => setReadOn(true)}
            testID="button_proceedWithDeletion"
          />
        )}
      </TDLFooter>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
