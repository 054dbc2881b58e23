#pragma once

#include "cards/PlayerBase.h"
#include "crafting/legend/LegendTypes.h"

/// The crafting of legend cards.
// Partial: only what the login, the main menu, the card screens and the material slots need.
class LegendManager : public Singleton<LegendManager> {
 public:
  static bool GetAllPositionCheck(const PlayerBase& player, int materialPosition) {
    return materialPosition == kAnyPosition || materialPosition == (player.isPitcher() ? kAnyPitcher : kAnyBatter) ||
           materialPosition == ToInt(player.mainPosition());
  }

  /// The user's normal cards that a slot of either kind accepts, locked ones and those of the rosters too.
  static CardList GetRegisterPossibleList(const PlayerMaterial& material);

  void Initialize() { lstCardInfo.clear(), lstMaterialInfo.clear(); }
  bool IsSelectCardType(int _type) const { return _type == selectCardType; }

  // Of the selected card type.
  const Legend::CardInfo* FindCard(int legendUID) const { return Find(lstCardInfo, legendUID); }
  const Legend::MaterialInfo* FindMaterial(int legendUID) const { return Find(lstMaterialInfo, legendUID); }
  void SetManufactureInfo(int legendUID, int remainTime) {
    auto* card = const_cast<Legend::CardInfo*>(FindCard(legendUID));
    if (!card) return;
    card->timer.Active(remainTime);
    card->cardState = Legend::CardState::Manufacture;
  }

  std::vector<Legend::CardInfo> lstCardInfo;
  std::vector<Legend::MaterialInfo> lstMaterialInfo;
  /// The `Legend::CType` that the user is viewing.
  int selectCardType = 0;

 private:
  template <class Info>
  const Info* Find(const std::vector<Info>& list, int legendUID) const {
    return FindIf(list, [&](const Info& info) {
      return info.legendUID == legendUID && IsSelectCardType(static_cast<int>(info.cardType));
    });
  }
};
