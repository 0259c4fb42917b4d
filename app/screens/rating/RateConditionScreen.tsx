export default function RateConditionScreen() {
  return null;
}
