export { RootLayout as default } from '@/srceens/Shell/RootLayout';
