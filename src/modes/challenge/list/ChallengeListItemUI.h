#pragma once

#include "modes/challenge/list/ChallengeEntryUI.h"

class Sprite;

/// The card of one challenge in the list.
class ChallengeListItemUI : public ChallengeEntryUI {
 public:
  void Describe(Fields& f) override;
  void Apply(Ptr<Challenge::ListInfo> entry, OnPlay onPlay) override;

 private:
  void ShowKind();
  void ShowState();
  void OnClick();
  void OnClickPreviewRoster();

  Ref<Label> label_PlayType;
  Ref<Sprite> sprite_BG, sprite_Block, sprite_Complete, sprite_Win, sprite_Close;
  Ref<Sprite> sprite_Reward_A, sprite_Reward_B, sprite_RewardBlock;
  Ref<Object> go_RedBean, eff_Complete, eff_Win, eff_Reward;
};
