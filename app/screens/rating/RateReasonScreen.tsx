export default function RateReasonScreen() {
  return null;
}
