import type { CustomBlockRenderer, CustomMixedRenderer, TNode } from '@native-html/render';
import RenderHTML from '@native-html/render';
import { createContext, useContext, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import { PressableVibration } from '@/components/buttons/pressables';
import { RemoteImage } from '@/components/media/RemoteImage';
import { LinkText } from '@/components/text/LinkText';
import { followLink, type LinkHandlers } from '@/components/text/links';
import { RemoteImageTypes } from '@/constants/remoteImages';
import { systemFonts } from '@/constants/systemFonts';
import { theme } from '@/theme/theme';
import {
  createBaseStyle,
  createClassStyles,
  createLinkStyle,
  createRenderersProps,
  createTagStyles,
} from './articleStyles';

export interface ArticleContentProps extends LinkHandlers {
  /** HTML. */
  content: string;
}

/** Draws HTML with the app's own views and texts, so no script and no frame in it is ever loaded. */
export function ArticleBody({ content, onLink, onBrokenLink }: ArticleContentProps) {
  const source = useMemo(() => ({ html: content }), [content]);
  const handlers = useMemo(() => ({ onLink, onBrokenLink }), [onLink, onBrokenLink]);
  const { width, fontScale } = useWindowDimensions();
  const renderersProps = useMemo(() => createRenderersProps(theme, fontScale), [fontScale]);
  return (
    <LinkContext value={handlers}>
      <RenderHTML
        source={source}
        contentWidth={width}
        enableExperimentalMarginCollapsing
        systemFonts={systemFonts}
        baseStyle={baseStyle}
        tagsStyles={tagStyles}
        classesStyles={classStyles}
        renderersProps={renderersProps}
        renderers={renderers}
      />
    </LinkContext>
  );
}

const baseStyle = createBaseStyle(theme);
const tagStyles = createTagStyles(theme);
const linkStyle = createLinkStyle(theme);
const classStyles = createClassStyles(theme);

const LinkContext = createContext<LinkHandlers>({ onLink: () => {}, onBrokenLink: () => {} });

const Link: CustomMixedRenderer = ({ tnode, style, TNodeChildrenRenderer }) => {
  const handlers = useContext(LinkContext);
  const address = tnode.attributes.href?.trim() ?? '';
  const link = {
    'aria-label': textOf(tnode),
    onPress: () => followLink(address, handlers),
    children: <TNodeChildrenRenderer tnode={tnode} />,
  };
  // A link around a picture is drawn as a block, not as a part of a text.
  if (tnode.type === 'block') return <PressableVibration {...link} role="link" style={style} />;
  return <LinkText {...link} address={address} scaling style={linkStyle} />;
};

const Picture: CustomBlockRenderer = ({ tnode, style }) => {
  const { src, alt } = tnode.attributes;
  return <RemoteImage source={src} label={alt} type={RemoteImageTypes.BANNER} style={style} />;
};

/** Without a level, a screen reader in a browser would take each heading for the title of the page. */
const Heading: CustomBlockRenderer = ({ TDefaultRenderer, ...props }) => {
  const level: object = { 'aria-level': Number(props.tnode.tagName?.slice(1)) };
  return <TDefaultRenderer {...props} viewProps={{ ...props.viewProps, ...level }} />;
};

const renderers = { a: Link, img: Picture, h2: Heading, h3: Heading, h4: Heading };

function textOf(tnode: TNode): string {
  if (tnode.type === 'text') return tnode.data;
  return tnode.attributes.alt ?? tnode.children.map(textOf).join('');
}
