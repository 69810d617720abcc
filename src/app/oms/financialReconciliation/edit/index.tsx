import { Placeholder } from '@/components/Placeholder/Placeholder';

export default function InvoiceEditPageRoute() {
  return <Placeholder name="InvoiceEditPage" />;
}
