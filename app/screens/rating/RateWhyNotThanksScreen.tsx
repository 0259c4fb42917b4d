export default function RateWhyNotThanksScreen() {
  return null;
}
