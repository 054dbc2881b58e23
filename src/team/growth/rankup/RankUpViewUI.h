#pragma once

#include "engine/scene/FieldList.h"
#include "engine/ui/Label.h"
#include "engine/ui/Sprite.h"
#include "team/growth/rankup/RankUpMaterialCardItem.h"

class Button;
class DualCardItem;
class ScrollView;
class SuccessRateUI;
class Toggle;
class WrapContent;
struct RankUpModel;

/// The second step on the rank-up tab: the user chooses the materials that the rank-up uses up, which are a player (or
/// an item) and a staff member. Shows the candidates, the choice and the chance of success.
class RankUpViewUI : public Component {
 public:
  void Describe(Fields& f) override;
  /// Shows `model`, which must outlive this view, with the bonuses of the events that run now.
  void Initialize(const RankUpModel& model);
  void UpdateTargetPlayer();
  /// Redraws the slots, the rates, the button and the marks in the list.
  void UpdateMaterials();
  void ShowMaterialList(bool showPlayers);
  bool showPlayers() const { return showPlayers_; }

  // Touches on a material, in the list or in its slot.
  Callback<int> onClickUID_Player, onClickUID_Staff, onClickItem;

 private:
  struct MaterialSlotUI {
    RankUpMaterialCardItem& Mount(std::string_view frameColor, const Callback<int>& onClick);
    void ClearSlot();

    Ref<Sprite> sprite_Slot;
    Ref<Object> go_Desc;
    Ref<Label> conditionDesc;
    Ref<RankUpMaterialCardItem> materialCardItem;
    RECORD_FIELDS(sprite_Slot, go_Desc, conditionDesc, materialCardItem)
  };

  void UpdateConditionDesc();
  void UpdateRankUpBonus();
  void UpdateSlots();
  void UpdateRate();
  void Update_RankUp_Enable();
  void FillCell(Object& cell, int place, int index);
  void OnClick_EmptySlot_Player() { OnClickToggle_PlayerOrStaff(true); }
  void OnClick_EmptySlot_Staff() { OnClickToggle_PlayerOrStaff(false); }
  void OnClickToggle_PlayerOrStaff(bool showPlayers);
  void OnClick_ShopOpen_Staff();

  Ref<DualCardItem> dualCardItem;
  MaterialSlotUI uiMaterialPlayerSlot, uiMaterialStaffSlot;
  Ref<Label> label_Rank, label_RankBonus, label_NonMaterialPlayerDesc;
  Ref<SuccessRateUI> uiSuccessRate;
  Ref<Toggle> toggle_Player, toggle_Staff;
  Ref<ScrollView> scroll;
  Ref<WrapContent> materials;
  Ref<Button> button_DoingRankUp;
  Ref<Object> go_Effect, go_BtnShopOpen, go_UseItemGroup;

  const RankUpModel* model_ = nullptr;
  bool showPlayers_ = true;
  std::vector<Ptr<PlayerBase>> arr_MatPlayers;
  std::vector<Ptr<StaffBase>> arr_MatStaffs;
  int baseEvtRate = 0, bonusEvtRate = 0;
};
