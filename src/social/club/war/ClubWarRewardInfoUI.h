#pragma once

#include "ui/screens/UIBase.h"

class Label;
class RewardRowUI;
class Sprite;
class WrapContent;
struct ClubBattlePointRewardData;
struct ClubBattleRankingRewardData;

/// One reward of the club war: for which ranks or points it is, and what it contains.
class ClubWarRewardItemUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const ClubBattleRankingRewardData& band);
  void Apply(const ClubBattlePointRewardData& band);

 private:
  /// Hidden in a row for points.
  Ref<Sprite> sprite_RankBG;
  Ref<Sprite> sprite_RankIcon;
  Ref<Label> label_Range;
  Ref<RewardRowUI> rewards;
};

/// All rewards of the club war: for the rank of the club, and for the points of its members.
class ClubWarRewardInfoUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Apply();

 private:
  Ref<WrapContent> rankRows, pointRows;
};
