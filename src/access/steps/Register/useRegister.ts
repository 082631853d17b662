/*
 * Runs the registration step: it chooses the fields, merges their values with the member's origin
 * into an account, and then creates it, has it validated only, or goes on without a request. A
 * submit passes from onFormSubmit through send to the handler given to useStepRequest, which reads
 * the outcome from the create-account error in the store. Two refs remember what was sent last and
 * what was created, so that submitting the same data again from this form creates nothing twice.
 */
import { useEffect, useRef, useState } from 'react';

import { useTranslator } from '@/core/hooks/useTranslator';
import { withLogic } from '@/core/logic';
import { addToast, TOAST_TYPES, type ErrorBody } from '@/core/requests';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { actions, constants, selectors } from '@/session';

import type { StepProps } from '../../wizards/wizard';
import { useStepRequest } from '../useStepRequest';

import { collect, findMistake, isCreated, type Account, type Field, type Value } from './rules';
import { usePartnerWelcome } from './usePartnerWelcome';
import { useSavedNames } from './useSavedNames';
import { useValues } from './useValues';

const { EXTERNAL_SERVICES, MYTRELWICK_AGE_ERROR, POLICY_FIELD_NAME, POSSIBLE_TYPES } = constants;

export interface RegisterProps extends StepProps {
  /** Limits the form to these fields. */
  allowableFields?: string[];
  /** The account is another one than that of the sign-on at hand. */
  ignoreSSO?: boolean;
  /**
   * Left out, it counts as true, through the default in usePartnerWelcome.
   */
  showInfoModal?: boolean;
}

/** What an account says beside the form's fields: the programme, and where the member comes from. */
function useOrigin(isSSO: boolean): Account {
  const { ssotype, token } = useAppSelector(selectors.getSsoDetails);
  const { companyId, partnerId } = useAppSelector(selectors.getCompany);
  const isRetail = useAppSelector(selectors.isRetail);
  const isNoEmailHRIS = useAppSelector(selectors.isNoEmailHRIS);
  const isEnabledHRIS = useAppSelector(selectors.isEnabledHRIS);
  const employeeId = useAppSelector(selectors.getEmployeeID);
  // Spreading false or an empty employeeId adds no key, so the sign-on pair and the employee id
  // are present only when their conditions hold.
  return {
    send_email: 0,
    ...(isRetail
      ? { partner_id: partnerId, retail: true }
      : { company_id: companyId ?? undefined }),
    ...(isSSO && { ssotype, token }),
    ...(isEnabledHRIS && isNoEmailHRIS && employeeId && { employeeId }),
  };
}

export const WithRegisterBase = withLogic(function useRegister(props: RegisterProps) {
  const { step, callback, allowableFields, ignoreSSO, avoidDataSubmissionCallback } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const { ssotype } = useAppSelector(selectors.getSsoDetails);
  const isSSO = useAppSelector(selectors.isSso) && !ignoreSSO;
  const error = useAppSelector(selectors.getCreateAccountError) as ErrorBody | undefined;
  const enabledFields = useAppSelector(selectors.getEnabledRegistrationFields);
  // Filtering the enabled fields keeps their order, and a name in allowableFields that is not
  // enabled adds nothing.
  const fields = allowableFields
    ? enabledFields.filter(({ name }) => allowableFields.includes(name))
    : enabledFields;

  const { fieldValue, isFromSso, setValue } = useValues(fields, isSSO);
  const { keepNames, saveNames } = useSavedNames(fieldValue);
  // The origin is spread last, so its keys win over a form field of the same name.
  const account: Account = { ...collect(fields, fieldValue), ...useOrigin(isSSO) };
  const [formSubmitted, setFormSubmitted] = useState(false);
  /** What was sent last, and what the account was created with. */
  const sent = useRef<Account>({});
  // Stays undefined until a creation succeeds, and isCreated answers false until then.
  const created = useRef<Account>(undefined);
  usePartnerWelcome(props.navigation, props.showInfoModal);
  useEffect(() => {
    // The refusal of an earlier form says nothing of this one.
    dispatch(actions.clearCreateAccountError());
  }, [dispatch]);

  /** Members of a sign-on service have no password here. */
  const isHidden = ({ type }: Field) => isSSO && type === POSSIBLE_TYPES.password;

  // An empty displayMessage falls through to the translated texts as well.
  const getServerText = () =>
    error?.displayMessage ||
    i18n.t(
      error?.errorCode === 'bpid_exists' ? 'registration.bpidExists' : 'registration.generalError',
    );
  const showNotFieldServerError = ({ errorCode }: ErrorBody) => {
    // A refusal that names a visible field is shown at that field and needs no toast. A hidden
    // password has no place to show it, so its refusal does get one.
    const isShown = fields.some((field) => field.name === errorCode && !isHidden(field));
    if (isShown || errorCode === MYTRELWICK_AGE_ERROR) return;
    const title = i18n.t('registration.signup.errorHeading');
    dispatch(addToast(TOAST_TYPES.DANGER, undefined, getServerText(), title));
  };

  const { isSending, send } = useStepRequest(() => {
    if (error) {
      showNotFieldServerError(error);
    } else if (avoidDataSubmissionCallback) {
      avoidDataSubmissionCallback(account, step);
    } else {
      // Taken from the ref and not from account, which is built anew on each render and may no
      // longer be what was sent.
      created.current = sent.current;
      keepNames(sent.current);
      callback(step);
    }
  }, props.navigation);

  const change = (name: string, value: Value) => {
    setValue(name, value);
    // While a refusal stands, onFormSubmit stops at the field it names, so an edit has to clear it
    // before the form can be sent again.
    if (error) dispatch(actions.clearCreateAccountError());
  };

  /** Goes on when the form is right; else answers the first field that is not. */
  function onFormSubmit(): string | undefined {
    // Until this is set getFieldError answers with an empty string, so a fresh form does not start
    // out full of complaints.
    setFormSubmitted(true);
    const wrong = fields.find((field) => {
      if (isHidden(field)) return false;
      // A standing refusal replaces the local rules: with the errorCode "email" the submit answers
      // "email", whatever else is empty. A code that matches no field blocks nothing, and the form
      // can be sent again.
      return error
        ? error.errorCode === field.name
        : findMistake(field.name, fieldValue(field.name));
    });
    if (wrong) return wrong.name;

    const isSaml = isSSO && ssotype === EXTERNAL_SERVICES.saml;
    // A SAML sign-on sends no creation from here, nor does an account that was already created.
    // Names may differ: after a creation as Ann, a change to Anna goes through saveNames, while a
    // changed email sends a new creation.
    if (isSaml || isCreated(account, created.current)) {
      // Not awaited, so the next step opens without waiting for the names to be stored.
      void saveNames();
      callback(step);
    } else {
      const validateOnly = Boolean(avoidDataSubmissionCallback);
      // Set before sending, because the completion handler copies it into created.
      sent.current = account;
      send(() => dispatch(actions.createAccount({ ...account, validateOnly })));
    }
    return undefined;
  }

  // The policy field is left out of the list to draw, yet it is still checked and collected. A
  // caller must therefore offer it separately, and onFormSubmit can answer with its name.
  return {
    fields: fields.filter((field) => field.name !== POLICY_FIELD_NAME && !isHidden(field)),
    isLoading: isSending,
    /** The field that the server has refused, if it is one of the form. */
    refusedField: fields.find(({ name }) => name === error?.errorCode)?.name,
    fieldValue,
    getFieldError(name: string): string {
      if (!formSubmitted) return '';
      if (error) return error.errorCode === name ? getServerText() : '';
      const mistake = findMistake(name, fieldValue(name));
      return mistake && i18n.t(mistake);
    },
    // forcedEditable overrides both readonly and a value from the sign-on, but a running request
    // locks every field.
    isFieldDisabled: ({ name, readonly, forcedEditable }: Field) =>
      isSending || (!forcedEditable && (Boolean(readonly) || isFromSso(name))),
    onChangeText: (name: string) => (text: string) => change(name, text),
    onChangeBool: (name: string) => () => change(name, !fieldValue(name)),
    onFormSubmit,
  };
});
