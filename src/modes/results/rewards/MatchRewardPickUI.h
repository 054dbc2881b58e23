#pragma once

#include "economy/items/ItemUnit.h"
#include "ui/screens/UIBase.h"

class Label;
class MatchRewardPickSlotUI;

/// Lets the user pick one of some cards. The server has chosen already: its item lies under whichever he picks.
class MatchRewardPickUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override { lstSlotUI.clear(); }
  /// `isQuick` leaves out the look at the open cards. False without an item, or without decoys.
  bool Apply(const ItemUnit& item, std::vector<ItemUnit> decoys, Callback<> onPick, bool isQuick);
  /// At once, for automatic play.
  void OnPickAuto();

  bool isPicking = false, isPicked = false;

 private:
  void AddSlot(const Ref<Object>& place);
  void OnOpenStep();
  void OnHideStep();
  void OnPickStep();
  void OnPickSlot(int pickIndex);
  void OpenItems(int pickIndex);
  int RandomSlot() const { return Random::Int(0, Count(lstSlotUI)); }

  Ref<Label> labelInfo;
  Ref<Object> slotTemplate;
  std::vector<Ref<Object>> slotRoots;
  /// In the order in which they take the decoys.
  std::vector<Ref<MatchRewardPickSlotUI>> lstSlotUI;
  ItemUnit pickItem;
  std::vector<ItemUnit> decoItems;
  Callback<> onPicked;
};
