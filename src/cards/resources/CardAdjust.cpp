/*
 * Turns a card's data into sprite names, asset paths, short texts, atlases and photos for the card
 * widgets. The naming methods read the card or a table row and give a placeholder such as "-",
 * "--" or an empty string when the source is absent. Names that depend on the card's look go
 * through LookOf. Photos run from GetCardTexture to LoadPhoto, which takes the silhouettes as an
 * argument so that an override can pass its own. The class holds no state, and calls between its
 * virtual methods pick up an edition's overrides.
 */
#include "cards/resources/CardAdjust.h"

#include "app/assets/AssetLoader.h"
#include "app/helpers/GameObjectUtil.h"
#include "cards/PlayerFactory.h"
#include "cards/resources/CardUtility.h"
#include "cards/tables/PlayerDefineEnchantTBL.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/tables/PlayerTBL.h"
#include "cards/utility/PlayerUtility.h"
#include "engine/draw/Atlas.h"
#include "engine/draw/Texture.h"
#include "engine/ui/Sprite.h"
#include "ui/look/ContentsColorTBL.h"
#include "ui/screens/UIUtil.h"

namespace Card {
namespace {

using UnitEnum::CardKind;
using UnitEnum::Size;

Ptr<Atlas> LoadAtlas(std::string_view name) {
  return AssetLoader::LoadAsset<Atlas>("UIPlayerCard", Format("CardAtlas/{0}", name));
}

// An empty name gives null without a load, which lets LoadPhoto fall back to a silhouette.
Ptr<Texture> LoadPortrait(std::string_view name) {
  return name.empty() ? nullptr : AssetLoader::LoadAsset<Texture>(Format("Texture/PlayerPhoto/{0}", name));
}

const CardLook* LookOf(const PlayerBase& card) { return Utility::GetCardLook(card.cardKind(), card.IsAwakening()); }

// Front and back share the large effect; a face other than these three gives an empty path.
std::string ByFace(CardKind face, const std::string& large, const std::string& small) {
  if (face == CardKind::SmallCard) return small;
  return face == CardKind::FrontCard || face == CardKind::BackCard ? large : "";
}

/// 'R', 'L', 'S' for a switch hitter, or '-'.
char HandOf(const PlayerBase& card) {
  // The position in the string is the numeric value of the hand enum, so the letters must stay in
  // the enum's order. A batter value of 3 gives 'L' and 4 gives 'S', while a pitcher value of 3
  // gives 'L'.
  std::string_view letters = card.isPitcher() ? "RRRLLL" : "RLRLSS";
  int hand = card.isPitcher() ? ToInt(card.pitcherHand()) : ToInt(card.batterHand());
  return HasIndex(letters, hand) ? letters[hand] : '-';
}

}  // namespace

Ptr<Atlas> CardAdjust::GetPlayerCardIconAtlas() const { return LoadAtlas("A_PlayerCardIcon"); }
Ptr<Atlas> CardAdjust::GetPlayerCardBGAtlas() const { return LoadAtlas("A_PlayerCardBG"); }
Ptr<Atlas> CardAdjust::GetPlayerCardBackBGAtlas() const { return LoadAtlas("A_PlayerCardBackBG"); }
Ptr<Atlas> CardAdjust::GetPlayerCardIconAtlas_32() const { return LoadAtlas("A_PlayerCardIcon_32"); }

void CardAdjust::AllSetPlayerCardIconAtlas(const Ref<Object>& root) const {
  std::vector<Ref<Sprite>> sprites;
  GameObjectUtil::FindChildInComponents(root, sprites);
  for (const auto& sprite : sprites) {
    // An atlas without a texture counts as missing too. The getter is virtual, so an edition's own
    // icon atlas is the one handed out.
    if (!sprite->atlas || !sprite->atlas->texture()) sprite->atlas = GetPlayerCardIconAtlas();
  }
}

Ref<Picture> CardAdjust::SetPlayerPhoto(const Ref<Picture>& picture, Size size, const PlayerBase& card) const {
  return picture ? UIUtil::SetTexture(picture, GetCardTexture(size, card)) : picture;
}

Ref<Picture> CardAdjust::SetPlayerPhoto(const Ref<Picture>& picture, Size size, int playerID) const {
  // The card is built only when there is a picture to fill. If no card comes back for the id, the
  // picture keeps what it shows.
  Ptr<PlayerBase> card = picture ? PlayerFactory::BuildNewCard(playerID) : nullptr;
  return card ? SetPlayerPhoto(picture, size, *card) : picture;
}

// The size has no effect here: each size gets the same photo.
Ptr<Texture> CardAdjust::GetCardTexture(Size, const PlayerBase& card) const {
  return LoadPhoto(
      card, {"Common/SILHOUETTE_002", "Common/SILHOUETTE_005", "Common/SILHOUETTE_001", "Common/SILHOUETTE_004"});
}

Ptr<Texture> CardAdjust::LoadPhoto(const PlayerBase& card, const Silhouettes& silhouettes) {
  char hand = HandOf(card);
  auto load = [&](const Silhouettes& art, bool isLeft) {
    // An unknown hand has no matching art, so the result is null rather than a guess.
    if (hand == '-') return Ptr<Texture>();
    if (card.IsPitcher()) return LoadPortrait(isLeft ? art.leftArm : art.rightArm);
    return LoadPortrait(isLeft ? art.leftBat : art.rightBat);
  };
  // A user-created player takes this art without a look into PlayerTBL. A switch hitter gets the
  // right-handed picture here, whereas the silhouettes below treat him as left-handed.
  if (card.isMyPlayer) {
    return load(
        {"Common/MYPLAYER_002_RP", "Common/MYPLAYER_004_LP", "Common/MYPLAYER_001_RB", "Common/MYPLAYER_003_LB"},
        hand == 'L');
  }
  auto* row = PlayerTBL::GetData(card.playerID());
  Ptr<Texture> photo = row ? LoadPortrait(row->playerPhoto) : nullptr;
  // A missing row, an empty photo name and a null texture all end in the silhouette.
  return photo ? photo : load(silhouettes, hand != 'R');
}

std::string CardAdjust::GetPlayerYearAndName(const PlayerData* data) const {
  return data ? Manage::Utility::GetPlayerYearNameText(*data) : "-";
}

UIColor CardAdjust::GetPlayerNameOutLineColor(const PlayerBase& card, bool isFront) const {
  auto* look = LookOf(card);
  if (!look) return Color::White();
  return ContentsColorTBL::GetUIColor((isFront ? look->frontLabel : look->backLabel).effColorID);
}

std::string CardAdjust::GetYearText(const PlayerData* data) const {
  return data ? Manage::Utility::GetPlayerSubYear(data->year) : "";
}

std::string CardAdjust::GetYearIcon(const PlayerData* data, Size size, bool isAwakening) const {
  // An awakened card needs no data, because its look does not depend on the kind; the 0 passed in
  // that case is ignored. Without data and without awakening there is no look, and the result is
  // "-".
  auto* look = data || isAwakening ? Utility::GetCardLook(data ? data->kind : 0, isAwakening) : nullptr;
  return !look ? "-" : size == Size::Small ? look->szYearIconSmall : look->szYearIconLarge;
}

std::string CardAdjust::GetOverallText(const PlayerBase* card) const {
  return card ? std::to_string(card->overall()) : "-";
}

std::string CardAdjust::GetFrontBG(const PlayerBase& card, bool isSmall) const {
  auto* look = LookOf(card);
  return !look ? "-" : isSmall ? look->smallBG : look->frontBG;
}

std::string CardAdjust::GetBackBG(const PlayerBase& card) const {
  auto* look = LookOf(card);
  return look ? look->backBG : "-";
}

std::string CardAdjust::GetBorderBG(const PlayerBase& card, bool isSmall) const {
  // The number is padded to three digits: enchant 4 on a small card gives "STROK_004_S". A rental
  // card uses 6 whatever its enchant.
  return Format("STROK_{0:D3}{1}", card.isRentalCard() ? 6 : card.playerEnchant, isSmall ? "_S" : "");
}

std::string CardAdjust::GetResorcePath_EffectEnchantBg(CardKind face) const {
  return ByFace(face, "UIPlayerCard/CardEffect/Eff_EnchantMarkItem", "UIPlayerCard/CardEffect/Eff_EnchantMarkItem_s");
}

std::string CardAdjust::GetResorcePath_EffectEnchantBorder(CardKind face) const {
  return ByFace(face, "UIPlayerCard/CardEffect/Eff_EnchanBorderItem_RJV",
                "UIPlayerCard/CardEffect/Eff_EnchanBorderItem_RJV_s");
}

std::string CardAdjust::GetResorcePath_EffectCardBG(const PlayerDefineKindData* kind, CardKind face) const {
  return kind ? ByFace(face, kind->frontEffectTemplate, kind->smallEffectTemplate) : "";
}

std::string CardAdjust::GetEnchantText(const PlayerBase& card) const { return GetEnchantText(card.playerEnchant); }
// Enchant 5 gives "[ffffff]+5[-]".
std::string CardAdjust::GetEnchantText(int enchant) const { return Format("[ffffff]+{0}[-]", enchant); }

std::string CardAdjust::GetEnchantBorderName(const PlayerBase* card, Size size) const {
  return card ? GetEnchantBorderName(card->playerEnchant, size, card->isRentalCard(), false) : "-";
}

std::string CardAdjust::GetEnchantBorderName(int enchant, Size size, bool isRental, bool isMyPlayer) const {
  bool isSmall = size == Size::Small;
  // Rental is tested before user-created, and both return before the table is read, so the enchant
  // value does not matter for them.
  if (isRental) return isSmall ? "STROK_006_S" : "STROK_006_L";
  if (isMyPlayer) return isSmall ? "STROK_007_S" : "STROK_007_L";
  auto* row = PlayerDefineEnchantTBL::GetData(enchant);
  return !row ? "--" : isSmall ? row->enchantBorder_S : row->enchantBorder_L;
}

std::string CardAdjust::GetEnchantBG(const PlayerBase& card, Size size) const {
  // Here user-created comes before rental, the reverse of the order in GetEnchantBorderName. The
  // overload with values knows nothing of user-created players, so the check has to happen in this
  // one.
  if (card.isMyPlayer) return size == Size::Small ? "RANK_MARK_S" : "RANK_MARK_L";
  return GetEnchantBG(card.playerEnchant, size, card.isRentalCard());
}

std::string CardAdjust::GetEnchantBG(int enchant, Size size, bool isRental) const {
  bool isSmall = size == Size::Small;
  // Unlike the border names, the large mark carries no suffix.
  if (isRental) return isSmall ? "MARK_006_S" : "MARK_006";
  auto* row = PlayerDefineEnchantTBL::GetData(enchant);
  return !row ? "--" : isSmall ? row->enchantIcon_S : row->enchantIcon_L;
}

std::string CardAdjust::GetLockIconName(const PlayerBase& card, bool isSmall) const {
  return GetLockIconName(card.isLock, isSmall);
}

std::string CardAdjust::GetLockIconName(bool isLock, bool isSmall) const {
  return std::string(isLock ? "CARD_ICON_005" : "CARD_ICON_007") + (isSmall ? "_S" : "");
}

std::string CardAdjust::GetHandText(const PlayerBase& card) const { return std::string(1, HandOf(card)); }

std::string CardAdjust::GetBattingOrder(bool isPitcher, int slotIndex) const {
  // Slots count from 0, so slot 0 shows "1"; for a pitcher the slot is ignored.
  return isPitcher ? "P" : std::to_string(slotIndex + 1);
}

std::string CardAdjust::GetConditionIcon(ConditionState condition) const {
  if (condition < ConditionState::Worst || condition > ConditionState::Best) return {};
  // Icon numbers run against the enum: a condition with value 1 gives "CNDTN_004", and a higher
  // value gives a lower number. The range check above keeps undefined values from forming a name.
  return Format("CNDTN_{0:D3}", 5 - ToInt(condition));
}

// Month 4 gives "04"; there is no upper limit.
std::string CardAdjust::GetMonthlyNo(int month) const { return month < 1 ? "" : Format("{0:D2}", month); }

}  // namespace Card
