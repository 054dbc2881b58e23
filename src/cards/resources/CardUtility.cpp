/*
 * Gives card widgets one place to ask for art and texts, and picks looks, emblems and effect
 * templates itself. Whatever an edition may change is forwarded to the CardAdjust held by InForce,
 * so SetAdjustClass has to run before widgets ask, or they get the plain version. Sprites are
 * filled through Show, which supplies an atlas where needed and then sets the name.
 */
#include "cards/resources/CardUtility.h"

#include "cards/PlayerBase.h"
#include "cards/growth/ManageAwakeDefineTBL.h"
#include "cards/tables/PlayerDefineEmblemTBL.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "engine/draw/Atlas.h"
#include "engine/ui/Sprite.h"
#include "ui/screens/UIUtil.h"

namespace Card::Utility {
namespace {

// The object is created at the first call, so it exists however early that comes. It is never
// null, since SetAdjustClass ignores a null argument.
std::unique_ptr<CardAdjust>& InForce() {
  static auto adjust = std::make_unique<CardAdjust>();
  return adjust;
}

template <class T>
Ref<T> BySize(Size size, Ref<T> (*small)(), Ref<T> (*large)()) {
  // Medium shares the large template; a size outside these three gives an empty reference.
  return size == Size::Small ? small() : size == Size::Medium || size == Size::Large ? large() : Ref<T>();
}

Ref<Sprite> Show(const Ref<Sprite>& sprite, Ptr<Atlas> (*atlas)(), std::string_view name, bool refreshPixel) {
  // The atlas is fetched only when needed, hence the function pointer. A sprite that already has a
  // textured atlas keeps it, even if it is a different one.
  if (sprite && (!sprite->atlas || !sprite->atlas->texture())) sprite->atlas = atlas();
  return UIUtil::SetSprite(sprite, name, refreshPixel);
}

std::string ByFace(CardKind face, const std::string& front, const std::string& back, const std::string& small) {
  if (face == CardKind::FrontCard) return front;
  if (face == CardKind::BackCard) return back;
  return face == CardKind::SmallCard ? small : "-";
}

}  // namespace

const CardAdjust& cardAdjust() { return *InForce(); }

void SetAdjustClass(std::unique_ptr<CardAdjust> adjust) {
  // The previous object is destroyed here, so a reference from cardAdjust() must not be kept
  // across this call.
  if (adjust) InForce() = std::move(adjust);
}

std::string GetPlayerYearAndName(const PlayerBase& card) { return GetPlayerYearAndName(card.playerData.get()); }

Ref<Sprite> SetCardIcon(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel) {
  return Show(sprite, GetPlayerCardIconAtlas, name, refreshPixel);
}

Ref<Sprite> SetCardBG(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel) {
  return Show(sprite, GetPlayerCardBGAtlas, name, refreshPixel);
}

Ref<Sprite> SetCardBackBG(const Ref<Sprite>& sprite, std::string_view name, bool refreshPixel) {
  return Show(sprite, GetPlayerCardBackBGAtlas, name, refreshPixel);
}

Ref<Unit::EffectPlayerCardBGUI> GetEffectCardBG(bool isSmall) {
  return isSmall ? Resc::uiEffectCardBG_S() : Resc::uiEffectCardBG_L();
}

Ref<Unit::EffectPlayerEnchantMarkUI> GetEffectEnchantBG(Size size) {
  return BySize(size, Resc::uiEffectEnchantBG_S, Resc::uiEffectEnchantMark_L);
}

Ref<Unit::EffectPlayerEnchantBorderUI> GetEffectEnchantBorder(Size size) {
  return BySize(size, Resc::uiEffectEnchantBorder_S, Resc::uiEffectEnchantBorder_L);
}

const CardLook* GetCardLook(int kind, bool isAwakening) {
  // The kind is not looked at for an awakened card.
  if (isAwakening) return ManageAwakeDefineTBL::data();
  return PlayerDefineKindTBL::GetKindData(kind);
}

bool IsLiveOverall(int subKind) {
  auto* emblem = PlayerDefineEmblemTBL::GetData(subKind);
  return emblem && emblem->isLiveOverall;
}

std::string GetThemeEmblem(CardKind face, const PlayerDefineEmblemData* emblem, bool isAwakening) {
  if (!emblem) return "-";
  const std::string& icon = emblem->emblemIcon;
  // An awakened card shows the full icon on its small face too; other cards switch to the small
  // one there.
  return ByFace(face, icon, icon, isAwakening ? icon : emblem->emblemIcon_Small);
}

std::string GetCardKindDeco(CardKind face, const CardLook* look) {
  return look ? ByFace(face, look->frontKindDeco, look->backKindDeco, look->smallKindDeco) : "-";
}

std::string GetCardKindBar(CardKind face, const CardLook* look) {
  // Front and back share the large bar.
  return look ? ByFace(face, look->szLargeBottomBar, look->szLargeBottomBar, look->szSmallBottomBar) : "-";
}

std::string GetLiveOverallIcon(int liveOverall, const PlayerDefineEmblemData* emblem) {
  if (!emblem) return "-";
  // Only the sign counts: 1 and 3 both give the "up" icon, and 0 gives the "equals" one.
  return liveOverall > 0 ? emblem->overallUp : liveOverall < 0 ? emblem->overallDown : emblem->overallEquals;
}

}  // namespace Card::Utility
