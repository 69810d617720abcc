export { ProofingList as default } from '@/srceens/Proofing/ProofingList';
