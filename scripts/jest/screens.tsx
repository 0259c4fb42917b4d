import './logic';
