#pragma once

#include "team/growth/GrowthTab.h"
#include "team/growth/enchant/EnchantRates.h"
#include "team/growth/materials/MaterialChoice.h"

class EnchantInfoUI;
class GrowthCardItem;
class GrowthCardList;
class MaterialListUI;
class RequiredPriceUI;
class StaffBase;
class SuccessRateUI;
class TargetSlotUI;
struct EnchantTrainerData;

namespace TeamManage::Upgrade::Enchant {
GAME_ENUM(Sort, int, HighPoint, LowPoint, HighPrice, LowPrice, HighOveroll, LowOveroll, Position)
}

/// The enchant tab: the user picks a target, fills it with experience from materials, and makes the attempt.
class PlayerEnchantUI : public GrowthTab {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  bool Shuts() override;
  void ShowCard(Category category, int uniqueID) override;
  void Refresh() override;

  // The server's answers.
  /// Makes the card the target, or deselects it if the user has touched the target again.
  void Update_TargetSlot(int destUniqueId, int64_t basePrice);
  void Update_Exp(int64_t prevExp, int destUniqueId);
  /// Shows the target's new level after an attempt or a restore.
  void UpdateUI_EnchantResult();

  /// The category that the list shows; the training tab opens on the same.
  Category category() const;
  const Ptr<PlayerBase>& targetPlayer() const { return materials_.target; }
  const MaterialChoice& materials() const { return materials_; }
  /// The chance of the next attempt; all 0 without a target, or without a row for its level.
  EnchantRates rates() const;

  void OnClickCardItem(int uniqueId);
  /// Goes on from the choice of the target to that of the materials.
  void OnSelect();

 private:
  bool isChoosingTarget() const;
  void SetChoosingTarget(bool value);
  void SetTarget(const Ptr<PlayerBase>& card, int64_t requiredPrice);
  void DeselectTarget();
  void Clear_Material();
  /// Draws the panels and the list's marks from the choice.
  void UpdateInfo();

  void Sort_EqualPlayer(CardList& cards) const;
  void FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card) const;

  void UpdateMaterial(const Ptr<PlayerBase>& card);
  void SelectItems(const MaterialChoice::Items& items);
  void OnClickItem(int itemID);
  void OnClickUseItem();
  void OnClickAutoMaterial();
  void OnClickAutoOk(const MaterialFilter& filter);

  void OnClickTrainerSlot();
  void OnClickTrainerPopupOk(const EnchantTrainerData* data);
  void OnClickExpExchange();
  void OnClickExpOk();
  void OnEffFinish();
  void OnClickEnchant();

  Ref<TargetSlotUI> uiTargetSlot;
  Ref<GrowthCardList> uiPlayerList;
  Ref<EnchantInfoUI> uiInfo;
  Ref<MaterialListUI> uiMatList;
  Ref<RequiredPriceUI> uiRequiredPrice;
  Ref<SuccessRateUI> uiSuccessRate;
  /// Takes all touches while the gauge rises.
  Ref<Object> go_Block;

  MaterialChoice materials_;
  Ptr<const EnchantTrainerData> trainerData;
  bool isInitAutoItems = true;
  /// Whether the price on its way was asked for because of a new level, not because of a touch.
  bool isEnchant = false;
  bool listsTarget_ = true;
};
