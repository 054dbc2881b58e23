/*
 * Shows the parts that suit the player's current role and hides the others, mostly by switching
 * objects that are already attached. `ActivePartsRole` switches whole outfits and must come first,
 * as it would undo the finer choices that follow for bats, guards and catcher's hands.
 * `FinishRole` then settles pants, goggles and the glow of sets.
 */
#include "cards/PlayerBase.h"
#include "cards/rosters/TeamInfo.h"
#include "engine/services/Preferences.h"
#include "match/actors/Hands.h"
#include "match/actors/Player.h"
#include "match/actors/PlayerParts.h"
#include "match/actors/ResourceCacheManager.h"
#include "match/core/DataManager.h"
#include "match/core/Instance.h"
#include "ui/screens/UIUtil.h"

using enum PlayerEquipParts;

namespace {

// Without a known user team nobody counts as an opponent.
bool IsSeasonOpponent(const Match::Player& player) {
  if (Match::Instance::gameMode() != Match::GameMode::Season) return false;
  auto userTeam = Match::Instance::dataMgr->userTeamInfo();
  return userTeam && userTeam->teamID != player.teamID();
}

}  // namespace

void PlayerParts::ActivePlayerRoleParts() {
  if (!player) return;
  // Tested first, so the catcher's position outweighs the batter and runner checks.
  if (player->playerRole == E_PLAYER_POSITION::ePP_C) {
    ActivePartsRole(PartsType::Catcher);
    ShowCatcherHands();
  } else if (player->isBatter() || player->isRunner()) {
    ActivePartsRole(PartsType::Atk);
    ShowBatterGear(player->isBatter(), BatsLeftNow());
  } else {
    // `total` equals none of the three role outfits, so all of them are hidden and only the common
    // parts remain.
    ActivePartsRole(player->isDefender() ? PartsType::Def : PartsType::total);
  }
  FinishRole();
}

// With `helmetID_` 12 and helmets 12 and 13 in the outfit, 13 stays hidden. While `helmetID_` is
// 0, no helmet counts as spare.
void PlayerParts::ActivePartsRole(PartsType list) {
  for (auto outfit : {PartsType::Atk, PartsType::Def, PartsType::Catcher}) {
    for (const auto& record : At(listParts, outfit)) {
      // A switch hitter also keeps the helmet for his other side, which stays hidden.
      bool isSpare = outfit == PartsType::Atk && record.eParts == head && helmetID_ && record.nPartsUID != helmetID_;
      ActiveParts(outfit, record.nPartsUID, outfit == list && !isSpare);
    }
  }
}

// The bats go by `isLeftHand`, the guards by `batsLeft`. Guards belong on the side facing the
// pitcher, which is the left for a right-handed batter. A runner loses bats and guards but keeps
// the rest of the outfit.
void PlayerParts::ShowBatterGear(bool isBatter, bool batsLeft) {
  ActiveParts(PartsType::Atk, batL, isBatter && !player->isLeftHand);
  ActiveParts(PartsType::Atk, batR, isBatter && player->isLeftHand);
  for (auto guard : {armBandL, elbowGuardL, footGuardL}) ActiveParts(PartsType::Atk, guard, isBatter && !batsLeft);
  for (auto guard : {armBandR, elbowGuardR, footGuardR}) ActiveParts(PartsType::Atk, guard, isBatter && batsLeft);
}

void PlayerParts::HideBats() {
  for (auto bat : {batL, batR}) ActiveParts(PartsType::Atk, bat, false);
}

// Mixes two outfits, so it must follow `ActivePartsRole`, which has just hidden the fielder's
// hands. A user-created player who throws right gets the catcher's left hand and the fielder's
// right; one who throws left gets the opposite pair.
void PlayerParts::ShowCatcherHands() {
  bool throwsLeft = Match::Utility::ThrowsLeft(card().batterHand());
  if (card().isMyPlayer) {
    ActiveParts(PartsType::Catcher, handL, !throwsLeft);
    ActiveParts(PartsType::Catcher, handR, throwsLeft);
    ActiveParts(PartsType::Def, handL, throwsLeft);
  } else if (throwsLeft) {
    // A left-handed catcher, too, wears the mitt on his left hand, and nothing on his right. His fielder's outfit only
    // has a glove for the right hand, so a bare hand is added.
    int bareHand = ResourceCacheManager::kCatcherHand + card().playerData->human % 10;
    // This runs at each change of role; the check keeps a second hand from being added.
    if (!GetEquipPartsData(PartsType::Catcher, handR)) EquipParts(PartsType::Catcher, bareHand);
  }
  ActiveParts(PartsType::Def, handR, !throwsLeft);
}

void PlayerParts::FinishRole() {
  ActivePants(false);
  ToggleDisplayGoggle();
  // Pitchers and batters get the glow, other roles the fading clip.
  if (player->isSetEquipEffect()) ActiveSetItemEffect(-1, player->isPitcher() || player->isBatter());
}

void PlayerParts::ActiveParts(PartsType list, PlayerEquipParts slot, bool bActive) {
  if (const auto* record = GetEquipPartsData(list, slot)) ActiveParts(list, record->nPartsUID, bActive);
}

void PlayerParts::ActiveParts(PartsType list, int partsID, bool bActive) {
  const auto* record = FindIf(At(listParts, list), [&](const auto& worn) { return worn.nPartsUID == partsID; });
  if (!record) return;
  UIUtil::SetActive(record->goParts, bActive);
  // Showing a part also starts its glow; hiding it leaves the clips alone.
  if (bActive) ActiveSetItemEffect(partsID, true);
}

void PlayerParts::ActivePants(bool bEquipGuard) {
  UIUtil::SetActive(pantsObject[0].goParts, !bEquipGuard);
  UIUtil::SetActive(pantsObject[1].goParts, bEquipGuard);
}

void PlayerParts::ToggleDisplayGoggle() {
  // For these players the goggles stay as they are, whatever the preference says.
  if (isDisplayOnly() || IsSeasonOpponent(*player)) return;
  ActiveParts(PartsType::Common, glass, false);
  // If the preference is 1 but no goggles are equipped, the default pair is shown.
  bool showsEquipment = Preferences::GetInt("InGame_Display_Goggle", 0) == 1 && EquipGoggleObject;
  UIUtil::SetActive(EquipGoggleObject, showsEquipment);
  UIUtil::SetActive(DefaultGoggleObject, !showsEquipment);
}
