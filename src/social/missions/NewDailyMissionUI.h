#pragma once

#include "ui/screens/UIBase.h"

class GameObjectPool;
class Grid;
class Label;
class ScrollView;
class Sprite;
struct NewDailyMissionTBLData;

namespace Unit {
class ItemUnitUI;
}

/// One of the daily missions for new and returning users, with its reward. Its button opens the screen where the
/// mission can be done, or claims the reward.
class NewDailyMissionListItemUI : public UIBase {
 public:
  NESTED_ENUM(MissionState, int, Current, /*its reward waits*/ Reward, Complete, /*it comes next*/ Reservation, Lock)

  static MissionState StateOf(const NewDailyMissionTBLData& mission);

  void Describe(Fields& f) override;
  void Apply(const NewDailyMissionTBLData& mission);

  Callback<> onClickMove;

 private:
  void OnClickMove();
  void OnClickGetReward();

  Ref<Sprite> sprite_Title, sprite_Arrow;
  Ref<Label> label_Title, label_ClearCount, label_Mission, label_Rock;
  Ref<Unit::ItemUnitUI> itemUI;
  Ref<Object> goLockGroup, Btn_Complete, Btn_Move, Btn_GetReward;
};

/// The daily missions for new and returning users in a row, beginning with the first whose reward was not received.
class NewDailyMissionUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  bool Shuts() override { return true; }
  void Apply();

 private:
  Ref<Label> label_Guide;
  Ref<ScrollView> sv;
  Ref<Grid> grid_List;
  Ref<Object> element_NewDailyMission;
  Ref<GameObjectPool> goPool_NewDailyMission;
};
