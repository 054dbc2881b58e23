#pragma once

#include "modes/homerun/HomerunRecords.h"
#include "ui/boxes/PopupUI.h"

class HomerunUserInfoUI;
class Label;
class RewardRowUI;
class Sprite;
struct HomerunWeeklyResultRewardData;
namespace Unit {
class ScrollViewUI;
}

/// One range of ranks and its reward.
class HomerunRankRewardListItem : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Apply(const HomerunWeeklyResultRewardData& range, bool isUserRank);

 private:
  Ref<Label> label_Rank;
  Ref<Sprite> sprite_RankBG, sprite_UserRank;
  Ref<RewardRowUI> uiRewards;
};

/// What each rank earns when the week closes, and where the user stands.
class HomerunRankRewardBoxUI : public PopupUI {
 public:
  static void OpenDialog(Homerun::RankRecordInfo mine);

  void Describe(Fields& f) override;

 private:
  void Apply(Homerun::RankRecordInfo mine);

  Ref<Unit::ScrollViewUI> uiRewardList;
  Ref<HomerunUserInfoUI> uiInfo;
};
