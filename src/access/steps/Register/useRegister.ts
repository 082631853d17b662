import { useEffect, useRef, useState } from 'react';

import { withLogic } from '@/core/logic';
import { navigateFrom } from '@/core/navigationRef';
import { addToast, TOAST_TYPES, type ErrorBody } from '@/core/requests';
import { ROUTES } from '@/core/routes';
import { useAppDispatch, useAppSelector } from '@/core/state';
import { useTranslator } from '@/core/hooks/useTranslator';
import { useTimers } from '@/core/utils/timers';
import { isEmail } from '@/core/utils/validation';
import { actions, constants, selectors } from '@/session';

import { getPartnerText } from '../../services/partnerText';
import type { StepProps } from '../../wizards/wizard';
import { useStepRequest } from '../useStepRequest';

const { EXTERNAL_SERVICES, EXTERNAL_SERVICES_NO_MODAL, MYTRELWICK_AGE_ERROR } = constants;
const { POLICY_FIELD_NAME, POSSIBLE_TYPES } = constants;

const WELCOME_DELAY = 1000;

const NAMES = ['firstName', 'lastName'];
const isName = (field: string) => NAMES.includes(field);

type Account = Record<string, unknown>;
export type Field = constants.RegistrationField;
export type Value = string | boolean;

export interface RegisterProps extends StepProps {
  /** Limits the form to these fields. */
  allowableFields?: string[];
  /** The account is another one than that of the sign-on at hand. */
  ignoreSSO?: boolean;
  showInfoModal?: boolean;
}

/** What each field starts with, and what the member has made of it. */
function useValues(fields: Field[], isSSO: boolean) {
  const sso = useAppSelector(selectors.getSsoDetails);
  const owner = isSSO ? JSON.stringify(sso) : '';
  const [typed, setTyped] = useState<{ owner: string; values: Record<string, Value> }>({
    owner,
    values: {},
  });
  // Another person's details bring a form of their own.
  const values = typed.owner === owner ? typed.values : {};

  const isFromSso = (name: string) => isSSO && Boolean(sso[name]);
  const getInitialValue = ({ name, type, defaultValue }: Field): Value => {
    if (isFromSso(name)) return sso[name] as string;
    return defaultValue ?? (type === POSSIBLE_TYPES.bool ? false : '');
  };
  return {
    isFromSso,
    fieldValue(name: string): Value {
      const field = fields.find((one) => one.name === name);
      return values[name] ?? (field ? getInitialValue(field) : '');
    },
    setValue: (name: string, value: Value) =>
      setTyped({ owner, values: { ...values, [name]: value } }),
  };
}

/** A partner greets those who come from its own sign-on. */
function usePartnerWelcome({ navigation, showInfoModal = true }: RegisterProps): void {
  const i18n = useTranslator();
  const { setTimeout } = useTimers();
  const texts = useAppSelector(selectors.getPartnerSsoSignUpModal);
  const { ssotype = '', firstName = '' } = useAppSelector(selectors.getSsoDetails);

  const getInfoModalProps = () => {
    const textOf = (name: string) => getPartnerText(texts?.[name], i18n.acceptLanguage());
    return {
      iconName: 'user',
      title: `${textOf('welcome_string')} ${firstName}`.trim(),
      text: textOf('fist_string'),
      textSecondLine: textOf('second_string'),
      isButtonVisible: false,
      buttons: [{ text: i18n.t('got_it') }],
    };
  };
  const welcome = useRef(() => {});
  useEffect(() => {
    welcome.current = () => {
      const isExpected = showInfoModal && texts && EXTERNAL_SERVICES_NO_MODAL.includes(ssotype);
      if (isExpected && navigation.isFocused()) {
        navigateFrom(navigation, ROUTES.infoModal(), getInfoModalProps());
      }
    };
  });
  useEffect(() => {
    setTimeout(() => welcome.current(), WELCOME_DELAY);
  }, [setTimeout]);
}

export const WithRegisterBase = withLogic(function useRegister(props: RegisterProps) {
  const { step, callback, allowableFields, ignoreSSO, avoidDataSubmissionCallback } = props;
  const i18n = useTranslator();
  const dispatch = useAppDispatch();
  const sso = useAppSelector(selectors.getSsoDetails);
  const isSSO = useAppSelector(selectors.isSso) && !ignoreSSO;
  const { companyId, partnerId } = useAppSelector(selectors.getCompany);
  const isRetail = useAppSelector(selectors.isRetail);
  const isNoEmailHRIS = useAppSelector(selectors.isNoEmailHRIS);
  const isEnabledHRIS = useAppSelector(selectors.isEnabledHRIS);
  const employeeId = useAppSelector(selectors.getEmployeeID);
  const error = useAppSelector(selectors.getCreateAccountError) as ErrorBody | undefined;
  const enabledFields = useAppSelector(selectors.getEnabledRegistrationFields);
  const fields = allowableFields
    ? enabledFields.filter(({ name }) => allowableFields.includes(name))
    : enabledFields;

  const { fieldValue, isFromSso, setValue } = useValues(fields, isSSO);
  const [formSubmitted, setFormSubmitted] = useState(false);
  /** What was sent last, and what the account was created with. */
  const sent = useRef<Account>({});
  const created = useRef<Account>(undefined);
  /** Holds the names that the platform has; those of a sign-on until they are corrected. */
  const savedNames = useRef<Account>(undefined);
  usePartnerWelcome(props);
  useEffect(() => {
    // The refusal of an earlier form says nothing of this one.
    dispatch(actions.clearCreateAccountError());
  }, [dispatch]);

  /** Members of a sign-on service have no password here. */
  const isHidden = ({ type }: Field) => isSSO && type === POSSIBLE_TYPES.password;

  const findMistake = (name: string): string => {
    const value = fieldValue(name);
    if (name === 'email' && value && !isEmail(String(value))) {
      return i18n.t('resetPasswordInvalidValue');
    }
    if (name === POLICY_FIELD_NAME && value !== true) return i18n.t('policyAgreeError');
    return value === '' ? i18n.t('required') : '';
  };
  const getServerText = () =>
    error?.displayMessage ||
    i18n.t(
      error?.errorCode === 'bpid_exists' ? 'registration.bpidExists' : 'registration.generalError',
    );
  const getFieldError = (name: string): string => {
    if (!formSubmitted) return '';
    if (error) return error.errorCode === name ? getServerText() : '';
    return findMistake(name);
  };

  const summarizeFields = () =>
    Object.fromEntries(
      fields.map(({ name, type }) => {
        const value = fieldValue(name);
        return [name, type === POSSIBLE_TYPES.bool ? Number(Boolean(value)) : value];
      }),
    );
  const defaultFieldsToSend = {
    send_email: 0,
    ...(isRetail
      ? { partner_id: partnerId, retail: true }
      : { company_id: companyId ?? undefined }),
    ...(isSSO && { ssotype: sso.ssotype, token: sso.token }),
    ...(isEnabledHRIS && isNoEmailHRIS && employeeId && { employeeId }),
  };
  const collect = () => ({ ...summarizeFields(), ...defaultFieldsToSend });

  const showNotFieldServerError = ({ errorCode }: ErrorBody) => {
    const isShown = fields.some((field) => field.name === errorCode && !isHidden(field));
    if (isShown || errorCode === MYTRELWICK_AGE_ERROR) return;
    const title = i18n.t('registration.signup.errorHeading');
    dispatch(addToast(TOAST_TYPES.DANGER, undefined, getServerText(), title));
  };

  const { isSending, send } = useStepRequest(() => {
    if (error) {
      showNotFieldServerError(error);
    } else if (avoidDataSubmissionCallback) {
      avoidDataSubmissionCallback(collect(), step);
    } else {
      created.current = sent.current;
      savedNames.current = sent.current;
      callback(step);
    }
  });

  const change = (name: string, value: Value) => {
    setValue(name, value);
    if (error) dispatch(actions.clearCreateAccountError());
  };

  /** Corrects the names of an account that is there already. */
  async function saveNames(): Promise<void> {
    const known = savedNames.current ?? sso;
    const [firstName, lastName] = NAMES.map((name) => fieldValue(name) || known[name]);
    if (firstName === known.firstName && lastName === known.lastName) return;
    const names = { firstName, lastName };
    savedNames.current = names;
    const isSaved = await dispatch(actions.updateUser(names));
    if (!isSaved && savedNames.current === names) savedNames.current = known;
  }

  /** Goes on when the form is right; else answers the first field that is not. */
  function onFormSubmit(): string | undefined {
    setFormSubmitted(true);
    const wrong = fields.find((field) => {
      if (isHidden(field)) return false;
      return error ? error.errorCode === field.name : findMistake(field.name);
    });
    if (wrong) return wrong.name;

    const account: Account = collect();
    const isSame = (name: string) => account[name] === created.current?.[name];
    if (created.current && Object.keys(account).every((name) => isName(name) || isSame(name))) {
      void saveNames();
      callback(step);
    } else if (isSSO && sso.ssotype === EXTERNAL_SERVICES.saml) {
      void saveNames();
      callback(step);
    } else {
      const validateOnly = Boolean(avoidDataSubmissionCallback);
      sent.current = account;
      send(() => dispatch(actions.createAccount({ ...account, validateOnly })));
    }
    return undefined;
  }

  return {
    fields: fields.filter((field) => field.name !== POLICY_FIELD_NAME && !isHidden(field)),
    isLoading: isSending,
    /** The field that the server has refused, if it is one of the form. */
    refusedField: fields.find(({ name }) => name === error?.errorCode)?.name,
    fieldValue,
    getFieldError,
    isFieldDisabled: ({ name, readonly }: Field) => Boolean(readonly) || isFromSso(name),
    onChangeText: (name: string) => (text: string) => change(name, text),
    onChangeBool: (name: string) => () => change(name, !fieldValue(name)),
    onFormSubmit,
  };
});
