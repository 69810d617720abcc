import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function PrivacyAgreementRoute() {
  return <Placeholder name="PrivacyAgreement" />;
}
