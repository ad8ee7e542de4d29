/*
 * Builds the account section of the settings, from the profile row down to the security phone
 * number. Which rows appear depends on the connected user's role and on the share settings, while
 * the bank status and the stored phone number change only the wording or the action of a row.
 * Press handlers come from the view controller hooks, so this component mostly chooses between
 * them.
 */
import {observer} from 'mobx-react-lite';
import {BankStatus} from '@/constants/BankStatus';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {showAddBankDetails} from '@/controllers/Finance/showAddBankDetails';
import {CompanyController} from '@/model/controllers/CompanyController';
import {CompanyStoreController} from '@/model/controllers/CompanyStoreController';
import {UserController} from '@/model/controllers/UserController';
import {SettingsRowEditProfileView} from './SettingsRowEditProfileView';
import {SettingsRowWithIconView} from './SettingsRowWithIconView';
import {SettingsSection} from './SettingsSection';
import {SettingsSetupStatusView} from './SettingsSetupStatusView';
import {useSecurityPhoneNumberViewController} from './useSecurityPhoneNumberViewController';
import {useTouchablesViewController} from './useTouchablesViewController';

/**
 * Test IDs of the rows.
 */
const ids = TestIds.SETTINGS;

export const SettingsAccountSectionView = observer(function SettingsAccountSectionView({
  componentId,
}: {
  componentId: string;
}) {
  // Branding and sharing come from one hook, which also serves the referral row in the app
  // section.
  const {brandingProps, shareProps} = useTouchablesViewController();
  const {phoneNumberForTwoFactorAuth, onPressAddSecurityNumber, onPressEditSecurityNumber} =
    useSecurityPhoneNumberViewController();
  // `id` is tested in a ternary below, not with a bare `&&`, so a falsy id yields null and is
  // never rendered itself. The brand row also needs a company owner or a super admin; the bank row
  // needs an owner. `commissionAmount` goes into the share row: 50 gives "Get $50".
  const {id, isCompanyOwner, commissionAmount} = UserController.getConnectedUser();
  // Only a completed verification counts as having a bank. Any other status still asks the member
  // to add details, though the press opens the same flow in both cases.
  const hasBank = CompanyStoreController.getBankVerificationStatus() === BankStatus._COMPLETED;

  // The phone row comes last and has no condition, so it is the one that drops its separator. Only
  // the last four characters of the number are shown: 5551234567 becomes ****4567. With no number,
  // both the text and the press handler switch to adding one.
  return (
    <SettingsSection title="ACCOUNT SETTINGS">
      <SettingsRowEditProfileView
        componentId={componentId}
        text="Account details"
        subText="Update your name, website, and description."
      />
      {id && (isCompanyOwner || CompanyController.isSuperAdmin()) ? (
        <SettingsRowWithIconView
          iconObject={{name: 'brand'}}
          text="Brand elements"
          subText="Add your brand to invoices, emails, & more."
          onPress={brandingProps.onBrandElementPress}
          testID={ids._BRANDING_BUTTON}
        />
      ) : null}
      {isCompanyOwner ? (
        <SettingsRowWithIconView
          iconObject={{name: 'bank'}}
          text="Bank account"
          subText={hasBank ? 'Update your bank details.' : 'Add bank details to get your payments.'}
          onPress={() => void showAddBankDetails('settings')}
          testID={ids._BANKING_SETUP}
        />
      ) : null}
      {shareProps.shouldShowShare ? (
        <SettingsRowWithIconView
          iconObject={{name: 'gift-cards', color: Colors.GREEN._ONE}}
          text={`Get $${commissionAmount}`}
          onPress={shareProps.onSharePress}
          testID={ids._SHARE_BUTTON}
        />
      ) : null}
      <SettingsSetupStatusView />
      <SettingsRowWithIconView
        iconObject={{name: 'phone'}}
        text="Phone number"
        subText={
          phoneNumberForTwoFactorAuth
            ? `Used for 2FA verification purposes ****${phoneNumberForTwoFactorAuth.slice(-4)}`
            : 'Add security phone number to verify it’s you.'
        }
        onPress={phoneNumberForTwoFactorAuth ? onPressEditSecurityNumber : onPressAddSecurityNumber}
        testID={ids._SECURITY_PHONE_NUMBER_BUTTON}
        shouldShowSeparator={false}
      />
    </SettingsSection>
  );
});
