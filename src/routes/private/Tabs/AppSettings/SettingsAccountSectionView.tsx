import {observer} from 'mobx-react-lite';
import {BankStatus} from '@/constants/BankStatus';
import {Colors} from '@/constants/Colors';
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

export const SettingsAccountSectionView = observer(function SettingsAccountSectionView({
  componentId,
}: {
  componentId: string;
}) {
  const {brandingProps, shareProps} = useTouchablesViewController();
  const {phoneNumberForTwoFactorAuth, onPressAddSecurityNumber, onPressEditSecurityNumber} =
    useSecurityPhoneNumberViewController();
  const {id, isCompanyOwner, commissionAmount} = UserController.getConnectedUser();
  const hasBank = CompanyStoreController.getBankVerificationStatus() === BankStatus._COMPLETED;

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
        />
      ) : null}
      {isCompanyOwner ? (
        <SettingsRowWithIconView
          iconObject={{name: 'bank'}}
          text="Bank account"
          subText={hasBank ? 'Update your bank details.' : 'Add bank details to get your payments.'}
          onPress={() => void showAddBankDetails('settings')}
        />
      ) : null}
      {shareProps.shouldShowShare ? (
        <SettingsRowWithIconView
          iconObject={{name: 'gift-cards', color: Colors.GREEN._ONE}}
          text={`Get $${commissionAmount}`}
          onPress={shareProps.onSharePress}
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
        shouldShowSeparator={false}
      />
    </SettingsSection>
  );
});
