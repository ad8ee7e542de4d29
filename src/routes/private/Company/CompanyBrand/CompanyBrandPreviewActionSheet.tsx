/*
 * Shows the branded sample page in a bottom sheet. The color and the logo come from the branding
 * store, the company name from the caller, and the member's name from the connected user. The
 * sheet changes nothing; closing it just dismisses the overlay.
 */
import {observer} from 'mobx-react-lite';
import {StyleSheet, View} from 'react-native';
import {ANALYTICS_EVENT_NAMES} from '@/constants/Analytics/ANALYTICS_EVENT_NAMES';
import {Colors} from '@/constants/Colors';
import {TestIds} from '@/constants/TestIds';
import {UserController} from '@/model/controllers/UserController';
import {NavigationAdapter} from '@/navigation/NavigationAdapter';
import {usePageAnalytics} from '@/src/app/Components/screens/usePageAnalytics';
import {PagesActionSheet} from '@/src/app/Components/sheets/PagesActionSheet';
import {useUltraActionSheet} from '@/src/app/Components/sheets/useUltraActionSheet';
import {PaperText} from '@/src/app/Components/texts/PaperText';
import {Typography} from '@/src/app/Components/texts/Typography';
import {rootStore} from '@/stores/rootStore';
import {BrandingShowcaseView} from './BrandingShowcaseView';

/**
 * `companyName` is passed in because it isn't read from the branding store here, so the caller
 * decides which name the preview shows.
 */
interface CompanyBrandPreviewProps {
  componentId: string;
  data: {title: string; subtitle?: string; companyName: string};
}

/** Shows how clients will see the brand, including changes that aren't saved yet. */
export const CompanyBrandPreviewActionSheet = observer(function CompanyBrandPreviewActionSheet({
  componentId,
  data: {title, subtitle, companyName},
}: CompanyBrandPreviewProps) {
  const {actionSheetRef} = useUltraActionSheet();
  // Read here, inside the observer, so that the sheet follows changes in the store.
  // BrandingShowcaseView isn't an observer and gets plain values, so moving these reads into it
  // would lose the updates.
  const {color, logoUri, backgroundLogoText} = rootStore.brandingStore;
  usePageAnalytics({
    mainEvent: ANALYTICS_EVENT_NAMES._LOAD,
    eventName: 'company_brand_preview',
    pageName: 'company_brand',
  });

  // The name falls back to an empty string when there is no connected user, because the showcase
  // requires one.
  return (
    <PagesActionSheet
      actionSheetRef={actionSheetRef}
      onClose={() => NavigationAdapter.dismissOverlay(componentId)}
      title={title}
    >
      <View style={styles.content} testID={TestIds.COMPANY._BRAND._PREVIEW_ACTION_SHEET}>
        {subtitle ? <PaperText style={[Typography.body18, styles.subtitle]}>{subtitle}</PaperText> : null}
        <BrandingShowcaseView
          backgroundColor={color}
          logoUri={logoUri}
          backgroundLogoText={backgroundLogoText}
          company={companyName}
          fullName={UserController.getConnectedUser()?.name ?? ''}
        />
        <View style={styles.line} />
      </View>
    </PagesActionSheet>
  );
});

const styles = StyleSheet.create({
  content: {paddingBottom: 63},
  subtitle: {paddingHorizontal: 25, paddingVertical: 10},
  line: {height: 1, backgroundColor: Colors.GREY._ONE},
});
