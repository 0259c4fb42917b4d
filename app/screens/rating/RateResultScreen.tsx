export default function RateResultScreen() {
  return null;
}
