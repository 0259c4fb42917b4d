import dayjs from 'dayjs';
import 'dayjs/locale/es';
import customParseFormat from 'dayjs/plugin/customParseFormat';

dayjs.extend(customParseFormat);
dayjs.locale('es');

/** Dates with Spanish names: `dayjs('05/03/2021', 'DD/MM/YYYY')`. */
export default dayjs;
