#pragma once

#include "ui/screens/UIBase.h"

class DualCardItem;
class Label;
class Sprite;
struct MissionNewPlayerData;

namespace Unit {
class ItemUnitUI;
}

/// A step of the programme for new and returning users: its mission, its reward, and the button that leads to the
/// mission or claims the reward.
class NewComebackMissionItemUI : public UIBase {
 public:
  NESTED_ENUM(MissionState, int, Current, /*its reward waits*/ Reward, Complete, Lock)

  void Describe(Fields& f) override;
  void Apply(const MissionNewPlayerData& row);
  /// Stamps the step as done, then calls `onClearEnd`.
  void PlayClear();

  Callback<> onClickMove, onClearEnd;

 private:
  void ShowReward(const MissionNewPlayerData& row);
  void OnClickMove();
  void OnClickGetReward();
  void End_Animation();

  Ref<Sprite> sprite_StepBg, sprite_Arrow;
  Ref<Label> label_StepNum, label_MissionDesc, label_DisableBtn;
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<DualCardItem> dualCardItem;
  Ref<Object> go_CurrentMissionEffect, go_ItemRoot, go_CardRoot, go_Clear, go_ClearEffect;
  Ref<Object> go_Move, go_GetReward, go_DisableBtn;
};
