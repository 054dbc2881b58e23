#pragma once

#include "ui/boxes/MessageTypes.h"
#include "ui/screens/UIBase.h"
#include "user/items/ItemDatas.h"

class Button;
class Label;
class MyPlayerBase;
class MyPlayerGrowAddUI;
class MyPlayerGrowPlayerStatUI;
class MyPlayerGrowSubStatUI;
class Toggle;
struct GrowthStep;
struct PositionStep;

namespace Unit {
class PlayerPositionRankUI;
}

/// Lets the user improve a player whom they have created: on the left tab his stats, on the right one a pitcher's
/// pitches or a batter's positions. Stats and pitches grow for play points. Lessons, a kind of item, teach new pitches,
/// and new or better positions.
class MyPlayerGrowUpStatGroupUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  /// Keeps a pointer to `card`, which must live as long as it is shown.
  void Apply(const MyPlayerBase& card);
  /// Shows the card's new values; the tab and the selection stay.
  void Refresh(const MyPlayerBase& card);

  Callback<const GrowthStep&> onclickOk;
  Callback<const std::vector<ItemDatas>&> onclickAddOk;
  /// Called with the items to use, and with the type of pitch or the position that they teach.
  Callback<const ItemDatas&, int> onclickAddOk_Position;

 private:
  bool isPitcher() const;
  void OnClick_PlayerStat() { ShowTab(true); }
  void OnClick_SubStat() { ShowTab(false); }
  void ShowTab(bool isAbilityTab);
  /// With `isListing`, shows the items that the player can use, instead of his abilities.
  void ShowItems(bool isListing);
  void SetButtons();

  void OnClick_OK();
  void GrowStat(const GrowthStep& step);
  void RaisePosition(const PositionStep& step);
  void OnClick_Add() { ShowItems(!isClickAddBtn); }
  void OnClick_AddOK();
  void AskToLearnPitch(const ItemDatas& lesson);
  void Ask(const Text& question, Callback<> onOk);

  std::vector<Ref<Toggle>> toggle_Menu;
  Ref<Label> label_SubStat, label_AddBtn, label_Head, label_HeadPoint;
  Ref<Object> go_Head, go_BatterPosRoot;
  Ref<Unit::PlayerPositionRankUI> playerPositionRankUI;
  Ref<Button> btn_Ok, btn_AddOk;
  Ref<MyPlayerGrowPlayerStatUI> playerStatUI;
  Ref<MyPlayerGrowSubStatUI> growSubStat;
  Ref<MyPlayerGrowAddUI> addUI;
  const MyPlayerBase* myPlayerBase = nullptr;
  bool isAbility = true, isClickAddBtn = false;
};
