#pragma once

#include "cards/resources/CardAdjust.h"
#include "cards/resources/CardResc.h"

class Sprite;
struct CardLook;
struct PlayerDefineEmblemData;

/// The art and the short texts of card widgets. Where a table lacks the row, the functions return a name that shows
/// nothing.
namespace Card::Utility {

using Size = UnitEnum::Size;
using CardKind = UnitEnum::CardKind;

/// Where the art and the texts come from: a plain `CardAdjust`, until the start-up sets the one for the game's edition.
const CardAdjust& cardAdjust();
void SetAdjustClass(std::unique_ptr<CardAdjust> adjust);

inline Ptr<Atlas> GetPlayerCardIconAtlas() { return cardAdjust().GetPlayerCardIconAtlas(); }
inline Ptr<Atlas> GetPlayerCardIconAtlas_32() { return cardAdjust().GetPlayerCardIconAtlas_32(); }
inline Ptr<Atlas> GetPlayerCardBGAtlas() { return cardAdjust().GetPlayerCardBGAtlas(); }
inline Ptr<Atlas> GetPlayerCardBackBGAtlas() { return cardAdjust().GetPlayerCardBackBGAtlas(); }
inline void AllSetPlayerCardIconAtlas(const Ref<Object>& root) { cardAdjust().AllSetPlayerCardIconAtlas(root); }

inline Ref<Picture> SetPlayerPhoto(const Ref<Picture>& picture, Size size, const PlayerBase& card) {
  return cardAdjust().SetPlayerPhoto(picture, size, card);
}
inline Ref<Picture> SetPlayerPhoto(const Ref<Picture>& picture, Size size, int playerID) {
  return cardAdjust().SetPlayerPhoto(picture, size, playerID);
}
inline Ptr<Texture> GetCardTexture(Size size, const PlayerBase& card) {
  return cardAdjust().GetCardTexture(size, card);
}

inline std::string GetPlayerYearAndName(const PlayerData* data) { return cardAdjust().GetPlayerYearAndName(data); }
std::string GetPlayerYearAndName(const PlayerBase& card);
inline std::string GetYearText(const PlayerData* data) { return cardAdjust().GetYearText(data); }
inline std::string GetYearIcon(const PlayerData* data, Size size, bool isAwakening) {
  return cardAdjust().GetYearIcon(data, size, isAwakening);
}
inline std::string GetOverallText(const PlayerBase* card) { return cardAdjust().GetOverallText(card); }

inline std::string GetFrontBG(const PlayerBase& card, bool isSmall) { return cardAdjust().GetFrontBG(card, isSmall); }
inline std::string GetBackBG(const PlayerBase& card) { return cardAdjust().GetBackBG(card); }
inline std::string GetBorderBG(const PlayerBase& card, bool isSmall) { return cardAdjust().GetBorderBG(card, isSmall); }
inline std::string GetResorcePath_EffectEnchantBg(CardKind face) {
  return cardAdjust().GetResorcePath_EffectEnchantBg(face);
}
inline std::string GetResorcePath_EffectEnchantBorder(CardKind face) {
  return cardAdjust().GetResorcePath_EffectEnchantBorder(face);
}
inline std::string GetResorcePath_EffectCardBG(const PlayerDefineKindData* kind, CardKind face) {
  return cardAdjust().GetResorcePath_EffectCardBG(kind, face);
}

inline std::string GetEnchantText(const PlayerBase& card) { return cardAdjust().GetEnchantText(card); }
inline std::string GetEnchantText(int enchant) { return cardAdjust().GetEnchantText(enchant); }
inline std::string GetEnchantBorderName(const PlayerBase* card, Size size) {
  return cardAdjust().GetEnchantBorderName(card, size);
}
inline std::string GetEnchantBorderName(int enchant, Size size, bool isRental, bool isMyPlayer) {
  return cardAdjust().GetEnchantBorderName(enchant, size, isRental, isMyPlayer);
}
inline std::string GetEnchantBG(const PlayerBase& card, Size size) { return cardAdjust().GetEnchantBG(card, size); }
inline std::string GetEnchantBG(int enchant, Size size, bool isRental) {
  return cardAdjust().GetEnchantBG(enchant, size, isRental);
}
inline std::string GetLockIconName(const PlayerBase& card, bool isSmall) {
  return cardAdjust().GetLockIconName(card, isSmall);
}
inline std::string GetLockIconName(bool isLock, bool isSmall) { return cardAdjust().GetLockIconName(isLock, isSmall); }

inline std::string GetHandText(const PlayerBase& card) { return cardAdjust().GetHandText(card); }
inline std::string GetBattingOrder(bool isPitcher, int slotIndex) {
  return cardAdjust().GetBattingOrder(isPitcher, slotIndex);
}
inline std::string GetConditionIcon(ConditionState condition) { return cardAdjust().GetConditionIcon(condition); }
inline std::string GetMonthlyNo(int month) { return cardAdjust().GetMonthlyNo(month); }

// These show a picture by its name. A sprite without an atlas gets the one for icons, card fronts or card backs.
Ref<Sprite> SetCardIcon(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel = false);
Ref<Sprite> SetCardBG(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel = false);
Ref<Sprite> SetCardBackBG(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel = false);

// Templates, to be copied.
Ref<Unit::EffectPlayerCardBGUI> GetEffectCardBG(bool isSmall);
Ref<Unit::EffectPlayerEnchantMarkUI> GetEffectEnchantBG(Size size);
Ref<Unit::EffectPlayerEnchantBorderUI> GetEffectEnchantBorder(Size size);

/// With `isAwakening` the look that all awakened cards share, else that of the card's kind; null if the table lacks it.
const CardLook* GetCardLook(int kind, bool isAwakening);
bool IsLiveOverall(int subKind);
std::string GetThemeEmblem(CardKind face, const PlayerDefineEmblemData* emblem, bool isAwakening);
// `look` is the look of a card kind, or that of awakened cards.
std::string GetCardKindDeco(CardKind face, const CardLook* look);
std::string GetCardKindBar(CardKind face, const CardLook* look);
std::string GetLiveOverallIcon(int liveOverall, const PlayerDefineEmblemData* emblem);

}  // namespace Card::Utility
