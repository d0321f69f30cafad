import { Text } from '@/ui/Text';

export const SectionTitle = ({ title }: { readonly title: string }) => (
  <Text role="heading" size={14} weight="bold" color="neutral60">
    {title.toUpperCase()}
  </Text>
);
