#pragma once

#include "cards/PlayerBase.h"
#include "crafting/legend/LegendTypes.h"

/// The crafting of legend cards and top cards. A card's recipe has slots for player cards, and asks for trophies and a
/// contract; then the card takes some time to make. Keeps the state of each card, as the server last told it, and the
/// card that the user is viewing.
class LegendManager : public Singleton<LegendManager> {
 public:
  void Initialize() { lstCardInfo.clear(), lstMaterialInfo.clear(); }
  // These set the cards and their recipes to what the tables say, with nothing in the slots.
  void InitializeCard();
  void InitializeMaterial();

  void SetSelectCardType(int _type) { selectCardType = _type; }
  void SetSelectCardType(int _type, bool _isFirstInit) { selectCardType = _type, isFirstInit = _isFirstInit; }
  bool IsSelectCardType(int _type) const { return _type == selectCardType; }

  // These search among the cards of the selected type.
  const Legend::CardInfo* FindCard(int legendUID) const { return Find(lstCardInfo, selectCardType, legendUID); }
  const Legend::MaterialInfo* FindMaterial(int legendUID) const {
    return Find(lstMaterialInfo, selectCardType, legendUID);
  }
  void SetManufactureInfo(int legendUID, int remainTime);
  /// Resets a card that the user has collected, so that it can be made again.
  void RemoveLegendPlayer(int legendUID);

  /// Adds the state of a card, or replaces the one with the same id and type.
  void AddCard(const Legend::CardInfo& info);
  /// Puts a card into a slot of the recipe. `packed` describes it in one number, as the server sends it; 0 changes
  /// nothing.
  void AddMaterialPlayer(int cardType, int legendUID, int slotIndex, int packed);
  /// Marks the cards whose time has run out as ready to collect; true if there were any.
  bool CompleteExpired();
  /// True if making the card would spend a trophy that was harder to win than the one that the recipe needs.
  static bool IsUseUpperTrophyMaterial(const Legend::MaterialInfo& info);

  std::vector<Legend::CardInfo> lstCardInfo;
  std::vector<Legend::MaterialInfo> lstMaterialInfo;
  /// The `Legend::CType` that the user is viewing.
  int selectCardType = 0;
  /// The card whose recipe the user has opened.
  int selectLegendUID = 0;
  /// Cards come out in groups, the releases. True if the list of cards opens with the first release, false if it opens
  /// as the user left it.
  bool isFirstInit = false;

 private:
  template <class List>
  static auto Find(List& list, int cardType, int legendUID) -> decltype(list.data()) {
    auto found = std::ranges::find_if(list, [&](const auto& info) {
      return info.legendUID == legendUID && static_cast<int>(info.cardType) == cardType;
    });
    return found == list.end() ? nullptr : &*found;
  }
};
