import type { UnknownAction } from '@reduxjs/toolkit';
import type { FunctionComponent } from 'react';
import type { IconName } from '../../assets/glyphs';
import type { ImageName } from '../../assets/images';
import { run } from '../kit/runner';

/** What a dialog's control sets going: commands and functions, one after the other. */
export type Steps = Step | Step[];
type Step = UnknownAction | (() => unknown) | undefined;

/** A command that fails ends the steps, so that nothing is told as done that isn't. */
export async function perform(dispatch: (action: UnknownAction) => unknown, steps: Steps) {
  for (const step of [steps].flat()) {
    const result = typeof step === 'function' ? step() : step && (await run(dispatch, step));
    if (result === false) return;
  }
}

/** A style in the design's units: what draws it scales the numbers to the screen. */
export interface DesignStyle {
  width?: number;
  height?: number;
  marginTop?: number;
  marginBottom?: number;
  paddingTop?: number;
  paddingBottom?: number;
  borderRadius?: number;
  borderWidth?: number;
  borderColor?: string;
  backgroundColor?: string;
  textAlign?: 'center';
  resizeMode?: 'contain';
}

interface Dialog {
  image?: ImageName;
  imageStyle?: DesignStyle;
  title?: string;
  /** Class names, as for every text: "size22". */
  titleStyle?: string;
  text?: string;
  textStyle?: string;
  subText?: string;
  subTextStyle?: string;
  /** Only the dialog's own buttons close it. */
  hideClose?: boolean;
  /** Runs after the dialog was closed in any way but by its confirm button. */
  callback?: Steps;
}

/** An error, a success or a piece of information, with one button that closes it. */
export interface ModalContent extends Dialog {
  button?: string;
  /** What the back-end calls the error. */
  code?: string;
}

/** A question with a confirm button, and what follows from the answer. */
export interface Confirmation extends Dialog {
  isInteraction?: undefined;
  okText?: string;
  cancelText?: string;
  hideCancel?: boolean;
  /** The confirm button stands above a link that cancels, not beside a cancel button. */
  secondary?: boolean;
  /** Runs after the confirm button has closed the dialog. */
  action?: Steps;
  /** Runs when the link that cancels is pressed, before the dialog closes. */
  cancel?: Steps;
}
/** What is asked, by those who wait for the answer. */
export type Question = Omit<Confirmation, 'action' | 'callback'>;

/** A button at the foot of a page. It closes the page itself, if and when it wants to. */
export interface InteractionButton {
  /** How it looks: "red", "white". */
  type?: string;
  text: string;
  icon?: IconName;
  /** Drawn as a text link. */
  link?: boolean;
  onPress?: (dismiss: () => void) => unknown;
}

/** How a full-screen page looks: a red header with a picture, a light content, buttons at its foot. */
export interface InteractionLayout {
  /** A red band that stays, and the only header with a back and a close button. */
  fixedCircle?: boolean;
  hideCircle?: boolean;
  hideHeader?: boolean;
  headerWithoutSpace?: boolean;
  headerStyle?: DesignStyle;
  backable?: boolean;
  closable?: boolean;
  upperTitle?: string;
  upperTitleStyle?: DesignStyle;
  upperText?: string;
  upperTextStyle?: DesignStyle;
  /** A glyph's name; with `iconIsImage` a picture's, or its address when `iconIsLocal` is false. */
  icon?: string;
  iconIsImage?: boolean;
  iconIsLocal?: boolean;
  iconStyle?: DesignStyle;
  /** A badge over the picture, found as the picture is; a glyph when `subIconIsImage` is false. */
  subIcon?: string;
  subIconIsImage?: boolean;
  subIconColor?: string;
  subIconStyle?: DesignStyle;
  label?: { text: string; color: string };
  title?: string;
  headerText?: string;
  headerTextStyle?: DesignStyle;
  /** Shows the badge of the first keys. */
  points?: boolean;
  contentImage?: string;
  contentImageIsLocal?: boolean;
  contentImageStyle?: DesignStyle;
  contentTitle?: string;
  text?: string;
  centered?: boolean;
  contentStyle?: DesignStyle;
  buttons?: InteractionButton[];
  wrapperStyle?: DesignStyle;
  avoidKeyboard?: boolean;
}

/** Fetches a component when it is needed: `() => import('./RequestAccepted')`. */
export type Loader<Props> = () => Promise<{ default: FunctionComponent<Props> }>;
/** Ends the page that a component fills. */
export type Dismissing = { dismiss: () => void };

/** A full-screen page raised as a dialog. */
export interface InteractionPage extends InteractionLayout {
  isInteraction: true;
  callback?: Steps;
  /** What fills it, and what that has to know. */
  contentComponent?: Loader<Dismissing>;
  contentProps?: object;
}

/** A page to be raised, filled with a component of the caller's. */
export const filled = <Props extends object>(
  layout: InteractionLayout,
  contentComponent: Loader<Props & Dismissing>,
  contentProps: Props,
): InteractionPage => ({
  ...layout,
  isInteraction: true,
  contentComponent: contentComponent as Loader<object>,
  contentProps,
});

export type ModalRequest = Confirmation | InteractionPage;
