#pragma once

#include "modes/challenge/ListInfo.h"
#include "ui/screens/UIBase.h"

class Label;
class ProgressBar;
namespace Unit {
class ItemUnitUI;
class TeamInfoUI;
}  // namespace Unit

/// What a challenge's card and its popup both show: the opponent, the number of wins needed, and the rewards.
class ChallengeEntryUI : public UIBase {
 public:
  using OnPlay = Callback<const Challenge::ListInfo&>;

  void Describe(Fields& f) override;
  virtual void Apply(Ptr<Challenge::ListInfo> entry, OnPlay onPlay);

 protected:
  Ptr<Challenge::ListInfo> listInfo;
  OnPlay onClickPlay;

 private:
  void ShowProgress();
  void ShowRewards();

  Ref<Unit::TeamInfoUI> unit_TeamInfoUI;
  Ref<Label> label_TeamName, label_Rank, label_Reward, label_ClearUserDesc, label_ClearUserCount, label_UserMaxCount;
  Ref<ProgressBar> uiSlider;
  std::vector<Ref<Unit::ItemUnitUI>> itemUnitUIs;
  /// The heading of a weekly challenge's rewards.
  StringId weeklyRewardTitle;
};
