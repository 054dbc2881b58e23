#pragma once

#include "ui/screens/UIBase.h"
#include "user/items/ItemUnit.h"

class Label;
class MatchRewardPickSlotUI;

/// Lets the user pick one of several cards. The server has already chosen the item; it lies under any card they pick,
/// and the others show decoys.
class MatchRewardPickUI : public UIBase {
 public:
  void Describe(Fields& f) override;
  void Init() override;
  void Clear() override { lstSlotUI.clear(); }
  /// Unless `isQuick` is true, the cards show for a moment what there is to win, before the user picks. Returns false
  /// without an item, or without decoys for the other cards.
  bool Apply(const ItemUnit& item, std::vector<ItemUnit> decoys, Callback<> onPick, bool isQuick);
  /// Picks a card at once, for automatic play.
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
  /// The cards, in the order in which they get the decoys.
  std::vector<Ref<MatchRewardPickSlotUI>> lstSlotUI;
  ItemUnit pickItem;
  std::vector<ItemUnit> decoItems;
  Callback<> onPicked;
};
