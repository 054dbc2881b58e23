#pragma once

#include "cards/PlayerBase.h"
#include "team/growth/GrowthTab.h"

class GrowthCardItem;
class GrowthCardList;
class StatsTransferBoxUI;
class StatsTransferResourceUI;
class TargetSlotUI;
class Toggle;

/// The transfer tab: the user picks an awakened card, and then the card that is given up for its better stats.
class PlayerStatsTransferUI : public GrowthTab {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override;
  bool Shuts() override;
  void Refresh() override;

  /// Lets the user pick a card: with `isFirst` the awakened one, otherwise the one that is given up for `pBase`.
  void OnClickChangeStep(const Ptr<PlayerBase>& pBase, bool isFirst);

  Ptr<PlayerBase> targetBase, resourceBase;

 private:
  void ListTargets();
  void ListResources();
  void UpdateInfo();

  CardList GetResources() const;
  void FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card) const;
  void OnClickTargetCard(int unqID);
  void OnClickTarget();
  void OnClickCardReset(int unqID);
  void OnClickResourceCard(int unqID);
  void OnClickResourceReset(int unqID);
  void OnRefreshCardList();
  void OnClickSameBtn();
  void OnClickTransferStats();
  void OnClickTransfer(int count);

  Ref<GrowthCardList> uiPlayerList;
  Ref<Toggle> toggle_SameType;
  Ref<TargetSlotUI> statsTransferTargetUI;
  Ref<StatsTransferResourceUI> statsTransferResourceUI;
  Ref<StatsTransferBoxUI> statsTransferBoxUI;
  bool isFirstStep = true;
};
