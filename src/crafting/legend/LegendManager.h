#pragma once

#include "cards/PlayerBase.h"
#include "crafting/legend/LegendTypes.h"

/// The crafting of legend and top cards: what the server last said of each, and which one the user is viewing.
class LegendManager : public Singleton<LegendManager> {
 public:
  static bool GetAllPositionCheck(const PlayerBase& player, int materialPosition) {
    return materialPosition == kAnyPosition || materialPosition == (player.isPitcher() ? kAnyPitcher : kAnyBatter) ||
           materialPosition == ToInt(player.mainPosition());
  }

  /// The user's normal cards that a slot of either kind accepts, locked ones and those of the rosters too.
  static CardList GetRegisterPossibleList(const PlayerMaterial& material);

  void Initialize() { lstCardInfo.clear(), lstMaterialInfo.clear(); }
  // Both begin anew from the tables, with nothing registered.
  void InitializeCard();
  void InitializeMaterial();

  void SetSelectCardType(int _type) { selectCardType = _type; }
  void SetSelectCardType(int _type, bool _isFirstInit) { selectCardType = _type, isFirstInit = _isFirstInit; }
  bool IsSelectCardType(int _type) const { return _type == selectCardType; }

  // Of the selected card type.
  const Legend::CardInfo* FindCard(int legendUID) const { return Find(lstCardInfo, selectCardType, legendUID); }
  const Legend::MaterialInfo* FindMaterial(int legendUID) const {
    return Find(lstMaterialInfo, selectCardType, legendUID);
  }
  void SetManufactureInfo(int legendUID, int remainTime);
  /// The card was collected: it can be made again.
  void RemoveLegendPlayer(int legendUID);

  /// In place of the one with the same id and card type.
  void AddCard(const Legend::CardInfo& info);
  /// Puts a card, packed as the server does, into a slot of the recipe; 0 changes nothing.
  void AddMaterialPlayer(int cardType, int legendUID, int slotIndex, int packed);
  /// Whether a card whose time has run out has just become one to collect.
  bool CompleteExpired();
  /// Whether making the card spends a trophy that was harder to win than the recipe asks.
  static bool IsUseUpperTrophyMaterial(const Legend::MaterialInfo& info);

  std::vector<Legend::CardInfo> lstCardInfo;
  std::vector<Legend::MaterialInfo> lstMaterialInfo;
  /// The `Legend::CType` that the user is viewing.
  int selectCardType = 0;
  /// The card whose workshop is open.
  int selectLegendUID = 0;
  /// The list starts anew, not where the user left it.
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
