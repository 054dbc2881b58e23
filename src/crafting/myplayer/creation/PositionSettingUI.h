#pragma once

#include "crafting/myplayer/creation/SettingPageUI.h"

class Toggle;

/// The tab for the created player's position, hands, and delivery or stance. The user also chooses the player's
/// strength here, which raises some of his stats.
class PositionSettingUI : public SettingPageUI {
 public:
  void Describe(Fields& f) override;
  void Apply() override;

  Callback<> onClickPosition;
  /// Called when the user has chosen another strength, which changes the player's stats and price.
  Callback<> onClickTendency;

 private:
  void OnChosen(MyCostumeType type) override;
  void OnClickPitcher() { ChangePosition(MyPlayerBase::kPitcher); }
  void OnClickBatter() { ChangePosition(MyPlayerBase::kFielder); }
  void ChangePosition(int position);
  void OnClickOpenTendencyBox();
  void ShowTendency(int tendencyType);

  Ref<Toggle> toggle_Pitcher, toggle_Batter;
  Ref<Label> label_Tendency;
};
