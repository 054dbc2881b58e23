/*
 * Draws the parts of a card that change as the player grows: enchant and rank badges, signature,
 * training icons, and the awakened layout's lock, skill, potential, stats and grades.
 * SetPlayerEnchant and SetPlayerRank ask HasEnchantBadge and HasRankBadge which badge applies,
 * fill it through SetBadge, add the effects and set the visibility last. An awakened card has its
 * main badges filled but hidden. Both methods also refresh the training icons, which
 * SetActiveEnchant switches too, so the order of those calls matters.
 */
#include "cards/PlayerBase.h"
#include "cards/growth/ManagePotentialGradeTBL.h"
#include "cards/resources/CardUtility.h"
#include "cards/widgets/CardEffects.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerInMatch.h"
#include "ui/screens/UIUtil.h"

namespace Unit {

using namespace Card::Utility;

namespace {

// Below the limit the rank plays no part: enchant 9 with rank 3 gives true. At the limit of 10,
// rank 0 still gives true and rank 1 gives false.
bool HasEnchantBadge(const PlayerBase& card) { return card.playerEnchant != kMaxEnchant || card.rank == 0; }

// At the limit the rank decides: enchant 10 gives false with rank 0 and true with rank 1, the
// point where HasEnchantBadge turns false.
bool HasRankBadge(const PlayerBase& card) {
  return card.playerEnchant > kMaxEnchant || (card.playerEnchant == kMaxEnchant && card.rank > 0);
}

// Turns a missing sprite into a null root, which the effect methods below ignore, instead of
// calling through a null reference.
Ref<Object> ObjectOf(const Ref<Sprite>& sprite) { return sprite ? Ref<Object>(sprite->object()) : nullptr; }

// Both badges share these icons. The border depends on the enchant level even for the rank badge,
// and also on whether the card is a rental or the user's own player.
void SetBadge(const Ref<Sprite>& plate, const Ref<Sprite>& border, const PlayerBase& card, Size size) {
  SetCardIcon(plate, GetEnchantBG(card, size), true);
  SetCardIcon(border, GetEnchantBorderName(card.playerEnchant, size, card.isRentalCard(), card.isMyPlayer), true);
}

}  // namespace

void PlayerBaseUI::SetPlayerEnchant(CardPtr card, Size size) {
  // Set before the null check, so the emblem gets its icon even without a card.
  SetCardIcon(awakening.sprite_Emblem, "EMBLEM_026");
  if (!card) return SetActiveEnchant(false);
  if (card->isMyPlayer) {
    SetActiveMyPEnchant(true);
    SetBadge(enchant.sprite_EnchantBG, enchant.sprite_EnchantBorder, *card, size);
    // This path starts only the background effect. SetEffectEnchantBorder is not called here,
    // hence the reset below.
    SetEffectEnchantBG(card);
    // The card shown before may have left an effect on the border.
    if (enchant.sprite_EnchantBorder) {
      if (auto effect = enchant.sprite_EnchantBorder->object().GetInChildren<EffectPlayerEnchantBorderUI>())
        effect->Reset();
    }
    return;
  }
  if (HasEnchantBadge(*card)) {
    UIUtil::SetLabel(enchant.label_Enchant, GetEnchantText(card->playerEnchant));
    SetBadge(enchant.sprite_EnchantBG, enchant.sprite_EnchantBorder, *card, size);
    SetEffectEnchantBG(card);
    SetEffectEnchantBorder(card);
  }
  // An awakened card hides these widgets, although they were filled above.
  SetActiveEnchant(HasEnchantBadge(*card) && !card->IsAwakening());
  // Has to follow SetActiveEnchant, which switches the training icon together with the badge; this
  // call then gives the icon its real state.
  SetActiveTraining(card);
}

void PlayerBaseUI::SetActiveEnchant(bool value) {
  UIUtil::SetActive(enchant.label_Enchant, value);
  UIUtil::SetActive(enchant.sprite_Training, value);
  UIUtil::SetActive(enchant.sprite_EnchantBG, value);
  UIUtil::SetActive(enchant.sprite_EnchantBorder, value);
}

void PlayerBaseUI::SetActiveMyPEnchant(bool value) {
  // Switches the whole badge first and then reverses two widgets, so `true` leaves the plate and
  // border on, with the label and training icon off. The order must stay.
  SetActiveEnchant(value);
  UIUtil::SetActive(enchant.label_Enchant, !value);
  UIUtil::SetActive(enchant.sprite_Training, !value);
}

// Needs a card; both callers have already turned null away. Phases 1 to 10 inclusive count as
// trainable. The awakened layout's icon follows the phase alone, while the main icon is also off
// for an awakened card.
void PlayerBaseUI::SetActiveTraining(CardPtr card) {
  TrainingPhase phase = card->GetPhase_TrainingPossible();
  bool canTrain = phase >= TrainingPhase::Phase_1 && phase <= TrainingPhase::Phase_10;
  UIUtil::SetActive(enchant.sprite_Training, canTrain && !card->IsAwakening());
  UIUtil::SetActive(awakening.sprite_Training, canTrain);
}

void PlayerBaseUI::SetEffectEnchantBG(CardPtr card) { SetEffectEnchantBG(ObjectOf(enchant.sprite_EnchantBG), card); }

void PlayerBaseUI::SetEffectEnchantBG(const Ref<Object>& root, CardPtr card) {
  if (!root || !card) return;
  // The template depends on `enum_EnchantSize`, not on the `size` given to SetPlayerEnchant, which
  // selects only the icons. If no effect is found, nothing is applied.
  if (auto effect = UIUtil::GetFromTemplate(root, GetEffectEnchantBG(enchant.enum_EnchantSize))) {
    effect->Apply(card->playerEnchant);
  }
}

void PlayerBaseUI::SetEffectEnchantBorder(CardPtr card) {
  SetEffectEnchantBorder(ObjectOf(enchant.sprite_EnchantBorder), card);
}

void PlayerBaseUI::SetEffectEnchantBorder(const Ref<Object>& root, CardPtr card) {
  if (!root || !card) return;
  if (auto effect = UIUtil::GetFromTemplate(root, GetEffectEnchantBorder(enchant.enum_EnchantSize))) {
    effect->Apply(card->playerEnchant);
  }
}

void PlayerBaseUI::SetPlayerRank(CardPtr card, Size size) {
  if (!card || card->isMyPlayer) return SetActiveRank(false);
  // Comes before the badge test, so that a card without a rank badge still has its training icons
  // updated.
  SetActiveTraining(card);
  if (!HasRankBadge(*card)) return SetActiveRank(false);
  UIUtil::SetLabel(rank.label_Rank, std::to_string(card->rank));
  SetBadge(rank.sprite_RankBG, rank.sprite_RankBorder, *card, size);
  UnitSub::ShowCommonIcon(rank.sprite_RankStar, "rank_star");
  SetEffectRankBG(card);
  SetEffectRankBorder(card);
  SetActiveRank(!card->IsAwakening());
}

void PlayerBaseUI::SetActiveRank(bool value) {
  UIUtil::SetActive(rank.label_Rank, value);
  UIUtil::SetActive(rank.sprite_RankBG, value);
  UIUtil::SetActive(rank.sprite_RankBorder, value);
  UIUtil::SetActive(rank.sprite_RankStar, value);
  // The signature goes with the rank badge here, so a later SetPlayerRank overrides the visibility
  // that SetSignature left on this texture.
  UIUtil::SetActive(rank.texture_Signature, value);
}

void PlayerBaseUI::SetEffectRankBG(CardPtr card) { SetEffectEnchantBG(ObjectOf(rank.sprite_RankBG), card); }
void PlayerBaseUI::SetEffectRankBorder(CardPtr card) { SetEffectEnchantBorder(ObjectOf(rank.sprite_RankBorder), card); }

void PlayerBaseUI::SetSignature(CardPtr card) {
  using namespace Manage::Utility;
  // Uses the same test as the rank badge. A missing card hides the signature instead of leaving
  // the last player's.
  if (!card || !HasRankBadge(*card)) return rank.HideSignature();
  rank.ShowSignature(card->playerNO(),
                     card->IsAwakening() ? GetAwakeningSignatureColor() : GetPlayerSignatureColor(card->rank));
}

void PlayerBaseUI::SetAwakening(bool isAwakening) {
  // The icons are given their atlas only when the awakened layout is about to be shown.
  if (isAwakening) AllSetPlayerCardIconAtlas(awakening.gameObject);
  UIUtil::SetActive(awakening.gameObject, isAwakening);
}

void PlayerBaseUI::SetLockActive_Awakening(bool isLock, bool isSmall) {
  SetCardIcon(awakening.sprite_IsLock, GetLockIconName(isLock, isSmall), true);
}

void PlayerBaseUI::SetSkillInfo(CardPtr card) {
  // Without a card the skill shown before stays in place.
  if (!card) return;
  const auto& a = awakening;
  UnitSub::SkillLine{a.goSkillActiveGroup, a.goSkillNullGroup, a.label_SkillName, a.sprite_SkillGrade, {}}.Show(
      card->skillUID);
}

void PlayerBaseUI::SetPotential(CardPtr card) {
  using enum PotentialGrade;
  if (!card) return;
  PotentialGrade grade = card->potentialGrade();
  // An ungraded card shows "?" if it is awakened and nothing otherwise. Any other grade has to lie
  // between C and SSS and have a row in the table.
  bool isShown =
      grade == None ? card->IsAwakening() : grade >= C && grade <= SSS && ManagePotentialGradeTBL::GetData(grade);
  UIUtil::SetActive(awakening.go_Potential, isShown);
  if (!isShown) return;
  UIUtil::SetLabel(awakening.label_Potential, grade == None ? "?" : std::string(NameOf(grade)));
  UIUtil::SetLabelGradientColor(awakening.label_Potential, Manage::Utility::GetColorPotentialGraTop(grade),
                                Manage::Utility::GetColorPotentialGraBottom(grade));
}

void PlayerBaseUI::SetPlayerStat(CardPtr card) {
  if (!card || !awakening.uiPlayerStat) return;
  // The types tell the list which stats to show, so they are set before the values are applied.
  awakening.uiPlayerStat->SetTypes(PairedStats(card->isPitcher()));
  awakening.uiPlayerStat->Apply(card);
}

void PlayerBaseUI::SetPlayerStat(const PlayerInMatch& player) {
  if (!awakening.uiPlayerStat) return;
  awakening.uiPlayerStat->SetTypes(PairedStats(player.isPitcher));
  awakening.uiPlayerStat->Apply(player);
}

void PlayerBaseUI::SetBatterPositionRank(CardPtr card) {
  // A null card leaves the view as it is; a pitcher's card hides it.
  if (card) FillIf(awakening.uiBatterPositionRank, !card->isPitcher(), card);
}

void PlayerBaseUI::SetBatterPositionRank(const PlayerInMatch& player) {
  FillIf(awakening.uiBatterPositionRank, !player.isPitcher, player.card);
}

void PlayerBaseUI::SetPitcherPositionRank(CardPtr card) {
  if (card) FillIf(awakening.uiPitcherPositionRank, card->isPitcher(), card);
}

void PlayerBaseUI::SetPitcherPositionRank(const PlayerInMatch& player) {
  FillIf(awakening.uiPitcherPositionRank, player.isPitcher, player.card);
}

void PlayerBaseUI::SetPitchRank(CardPtr card) {
  if (card) FillIf(awakening.uiPitchRank, card->isPitcher(), card);
}

void PlayerBaseUI::SetPitchRank(const PlayerInMatch& player) {
  // Unlike the position grades, which receive `player.card`, this view receives the match data
  // itself.
  FillIf(awakening.uiPitchRank, player.isPitcher, player);
}

}  // namespace Unit
