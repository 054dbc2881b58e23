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

/// The enchant tab, which raises a card's level: the user picks the card (the target), fills it with experience from
/// other cards and items (the materials), and makes the attempt.
class PlayerEnchantUI : public GrowthTab {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  bool Shuts() override;
  void ShowCard(Category category, int uniqueID) override;
  void Refresh() override;

  // Called when the server has answered.
  /// Makes the card the target, or deselects it if the user has touched the target again.
  void Update_TargetSlot(int destUniqueId, int64_t basePrice);
  void Update_Exp(int64_t prevExp, int destUniqueId);
  /// Shows the target's level after an attempt, or after the user has got a lost level back.
  void UpdateUI_EnchantResult();

  /// The category that the list shows; the training tab opens on the same category.
  Category category() const;
  const Ptr<PlayerBase>& targetPlayer() const { return materials_.target; }
  const MaterialChoice& materials() const { return materials_; }
  /// The chance of the next attempt, and its parts. All are 0 without a target, or if the table lacks the target's
  /// level.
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
  /// Redraws the panels and the marks in the list, to fit what the user has chosen.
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
  /// Why the price was last requested: true because the card has a new level, false because the user has touched a
  /// card.
  bool isEnchant = false;
  bool listsTarget_ = true;
};
