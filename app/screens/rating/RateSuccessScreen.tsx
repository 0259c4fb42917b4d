export default function RateSuccessScreen() {
  return null;
}
