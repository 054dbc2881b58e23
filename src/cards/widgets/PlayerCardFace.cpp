/*
 * Draws what all faces of a player card share, on top of CardUI. Apply resets the name style,
 * selection and condition after drawing, whereas Adjust only redraws, and only if CardUI accepts
 * the player. Both go through SetCardUI, which fills the PlayerBaseUI found among the children and
 * then lets DrawSide add the face's own parts. Data from a match, if given, replaces the overall
 * at the end.
 */
#include "cards/widgets/PlayerCardFace.h"

#include "app/helpers/Debug.h"
#include "cards/PlayerBase.h"
#include "cards/resources/CardUtility.h"
#include "cards/tables/PlayerDefineKindTBL.h"
#include "cards/widgets/CardEffects.h"
#include "cards/widgets/PlayerBaseUI.h"
#include "cards/widgets/PlayerInMatch.h"
#include "ui/screens/UIUtil.h"

void PlayerCardFace::Apply(const Ptr<PlayerBase>& player) {
  // Show works from `playerBase`, not from the argument, so the base class has to run first.
  CardUI::Apply(player);
  Show(nullptr);
}

void PlayerCardFace::Apply(const PlayerInMatch& player) {
  CardUI::Apply(player);
  Show(&player);
}

bool PlayerCardFace::Adjust(const Ptr<PlayerBase>& player) {
  // On false nothing is redrawn, and the result tells the caller so.
  if (!CardUI::Adjust(player)) return false;
  SetCardUI(nullptr);
  return true;
}

bool PlayerCardFace::Adjust(const PlayerInMatch& player) {
  if (!CardUI::Adjust(player)) return false;
  SetCardUI(&player);
  return true;
}

void PlayerCardFace::Show(const PlayerInMatch* inMatch) {
  if (!playerBase)
    return Debug::Log(side == CardSide::Front ? "[FrontCardItem] PlayerBase Null" : "PlayerBase Null : ");
  SetCardUI(inMatch);
  if (!isSmall()) SetNameOption(playerBase);
  SetSelected(false, Card::SelectType::Dest);
  SetConditionActive(false, playerBase->IsAwakening());
}

void PlayerCardFace::SetCardUI(const PlayerInMatch* inMatch) {
  SetPlayerBaseUI(playerBase);
  DrawSide(inMatch);
  SetLockActive(playerBase->isLock, playerBase->IsAwakening());
  // Must come after SetPlayerBaseUI, whose Apply draws the card's own overall.
  if (inMatch) SetOverall(inMatch->overall, playerBase->IsAwakening());
  Card::Utility::AllSetPlayerCardIconAtlas(object());
}

void PlayerCardFace::SetPlayerBaseUI(const Ptr<PlayerBase>& player) {
  Ref<Unit::PlayerBaseUI> unit = unit_PlayerBase();
  if (!unit) return;
  unit->Apply(player);
  // Follows Apply so that the English position is the one that stays. The player must not be null
  // here.
  unit->SetPlayerPosition(player->mainPosition(), UnitEnum::Language::English, player->IsAwakening());
}

void PlayerCardFace::SetNameOption(const Ptr<PlayerBase>& player) {
  const PlayerDefineKindData* kind = PlayerDefineKindTBL::GetKindData(player->cardKind());
  Ref<Unit::PlayerBaseUI> unit = unit_PlayerBase();
  if (!kind || !unit) return;
  unit->SetNameOption(isSmall() ? kind->smallLabel : side == CardSide::Front ? kind->frontLabel : kind->backLabel);
}

void PlayerCardFace::SetEffectCardBG() {
  if (!sprite_CardBG) return;
  if (auto effect = UIUtil::GetFromTemplate(sprite_CardBG->object(), Card::Utility::GetEffectCardBG(isSmall()))) {
    // Reads `playerBase` unchecked, so call this only once a card is set.
    effect->Apply(playerBase->cardKind(), playerBase->IsAwakening());
  }
}

void PlayerCardFace::SetLockActive(bool isActive, bool isAwakening) {
  if (auto unit = unit_PlayerBase()) unit->SetLockActive_Awakening(isActive, isSmall());
  // `isActive` selects the icon, not its visibility. The awakened layout has its own lock, so this
  // one is hidden for awakened cards.
  Card::Utility::SetCardIcon(sprite_Lock, Card::Utility::GetLockIconName(isActive, isSmall()));
  UIUtil::SetActive(sprite_Lock, !isAwakening);
}

void PlayerCardFace::SetConditionActive(bool isActive, bool isAwakening) {
  if (auto unit = unit_PlayerBase()) unit->SetActiveCondition(isActive, isAwakening);
}

void PlayerCardFace::SetOverall(int overall, bool isAwakening) {
  if (auto unit = unit_PlayerBase()) {
    // Without a card the overall is drawn as having no stat transfers.
    unit->SetPlayerOverall(overall, isAwakening, playerBase && playerBase->isVaildStatTransfers);
  }
}

// Searches the children on each call and may find nothing, so callers test the result.
Ref<Unit::PlayerBaseUI> PlayerCardFace::unit_PlayerBase() const { return object().GetInChildren<Unit::PlayerBaseUI>(); }
