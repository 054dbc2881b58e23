#pragma once

#include "crafting/myplayer/growth/MyPlayerGrowUpSceneUI.h"
#include "crafting/scene/LegendSubScene.h"

struct GrowthStep;
struct ItemDatas;

/// The sub-scene in which users train the players that they have created. It shows a copy of the player's card, which
/// is replaced after each answer.
class MyPlayerGrowUpScene : public LegendSubScene {
 public:
  using GroupUI = MyPlayerGrowUpSceneUI::GroupUI;

  explicit MyPlayerGrowUpScene(LegendScene& scene) : LegendSubScene(scene, Type::MyPlayerGrowth, WayBack::Begins) {}

  void Enter() override;
  void Exit() override;
  bool OnBack() override;
  void Refresh(GroupUI groupUI);

 private:
  void BindButtons();
  void OnClick_GrowthOK(const GrowthStep& step);
  void OnClick_AddItem(const std::vector<ItemDatas>& items);
  void OnClick_AddItem_Position(const ItemDatas& lessons, int taught);
  void OnClickReset();
  void OnClickChangeForm(int formUID);

  Ref<MyPlayerGrowUpSceneUI> ui;
};
