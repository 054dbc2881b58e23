#pragma once

#include "team/growth/GrowthTab.h"
#include "team/growth/rankup/RankUpModel.h"

class GrowthCardItem;
class GrowthCardList;
class RankUpViewUI;
class TargetSlotUI;

/// The rank-up tab. A card at the highest enchant level tries to gain a rank, for which the user gives up a staff
/// member, and a player or an item.
class PlayerRankUpUI : public GrowthTab {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override { model = {}; }
  void ShowCard(Category category, int uniqueID) override;
  void Refresh() override;

  // Called when the server has answered.
  void RegisterTargetPlayer();
  /// Goes back to the choice of the target.
  void ReleaseTargetPlayer();
  /// Selects the card as the target, or none if the card has the highest rank already.
  void UpdateTargetPlayer(const Ptr<PlayerBase>& player);

  RankUpModel model;

 private:
  void FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card) const;
  bool isRegistered() const;
  void SetRegistered(bool value);
  void OnSelectTargetPlayer(int uniqueId);
  void OnRegisterTargetPlayer();
  void OnReleaseTargetPlayer();

  void OnSelectMaterialPlayer(int uniqueId);
  void OnSelectMaterialStaff(int uniqueId);
  void OnClickUseItem();
  void OnSelectItem(int itemID);
  void OnClickItem(int itemID);
  void OnDoingRankUp();

  Ref<GrowthCardList> uiPlayerList;
  Ref<TargetSlotUI> uiTargetSlot;
  Ref<RankUpViewUI> uiRankUpView;
};
