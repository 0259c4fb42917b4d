import { Colors } from '../../theme/colors';
import { Box } from '../Box';
import * as rows from '../skeletons/rows';
import { SkeletonChat } from '../skeletons/SkeletonChat';
import { SkeletonListScreen } from '../skeletons/SkeletonListScreen';
import { Sample } from './Sample';

const pages = [<SkeletonListScreen key="list" />, <SkeletonChat key="chat" goBack={() => {}} />];

export function Skeletons() {
  return (
    <Box types="mh-minus-spacing">
      {pages.map((page) => (
        <Box key={page.key} style={{ height: 640 }}>
          {page}
        </Box>
      ))}
      {Object.entries(rows).map(([name, Rows]) => (
        <Sample key={name} name={name}>
          <Box types="pt10 pb10" style={{ backgroundColor: Colors.lightergray }}>
            <Rows num={2} />
          </Box>
        </Sample>
      ))}
    </Box>
  );
}
