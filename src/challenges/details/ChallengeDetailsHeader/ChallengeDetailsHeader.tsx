import { useState } from 'react';

import { HEADER_IMAGE_HEIGHT } from '@/theme';
import { HeaderImageStretchableView, type FixedHeaderHandle } from '@/ui';

import { ChallengeSubHeader } from '../ChallengeSubHeader';

import { WithChallengeDetailsHeaderBase } from './useChallengeDetailsHeader';
import { useNavigationBar } from './useNavigationBar';

/** The page of a challenge: its picture, its sub-header and what the screen puts under them. */
export const ChallengeDetailsHeader = WithChallengeDetailsHeaderBase(
  function ChallengeDetailsHeader(props) {
    const { challengeId, navigation } = props;
    const [isNavBarWhite, changeNavigationStyle] = useState(false);
    const [title, setHeaderRef] = useState<FixedHeaderHandle | null>(null);
    useNavigationBar({ ...props, isNavBarWhite });
    return (
      <HeaderImageStretchableView
        imageSource={props.image}
        imageHeight={HEADER_IMAGE_HEIGHT}
        headerRef={title}
        refScrollView={props.saveScrollViewComponentRef}
        onContentSizeChange={props.onContentSizeChange}
        setOnScrollHeight={props.setOnScrollHeight}
        youButtonShow={props.youButtonShow}
        renderList={props.renderList}
      >
        <ChallengeSubHeader
          challengeId={challengeId}
          navigation={navigation}
          setHeaderRef={setHeaderRef}
          changeNavigationStyle={changeNavigationStyle}
        />
        {props.children}
      </HeaderImageStretchableView>
    );
  },
);
