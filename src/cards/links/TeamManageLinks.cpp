/*
 * Opens team management on a chosen card. The functions that take a card id look the card up,
 * leave it with a roster number in selPlayer and rosterNo, and then load the scene with the number
 * of a sub-scene. If the card isn't found, a toast shows and neither the variables nor the scene
 * change.
 */
#include "cards/links/TeamManageLinks.h"

#include "app/frame/AppScene.h"
#include "app/text/TextUtility.h"
#include "cards/CardManager.h"
#include "cards/links/TeamManageSubSceneType.h"
#include "cards/rosters/Roster.h"
#include "ui/boxes/MessageUI.h"

namespace {

using Type = TeamManageSubSceneType;

Ptr<PlayerBase> FindOrTell(int uID) {
  constexpr StringId kCardNotFound{929226};
  Ptr<PlayerBase> card = CardManager::Inst().FindCard(uID);
  if (!card) MessageUI::Active(Manage::Utility::GetStringFormat(kCardNotFound, uID));
  return card;
}

void MoveWith(const Ptr<PlayerBase>& card, int roster, Type type) {
  // Both variables are set before the load, because ForceLoad is given only the sub-scene.
  TeamManage::App::Utility::selPlayer = card;
  TeamManage::App::Utility::rosterNo = roster;
  AppScene::ForceLoad(SceneType::TeamManageScene, ToInt(type));
}

// The first match wins: a card that can be awakened goes there even if it could also rank up.
Type NextGrowth(const PlayerBase& card) {
  if (card.isAwakenable()) return Type::PlayerAwakening;
  if (card.IsAwakening()) return Type::PlayerPotential;
  return card.isEnableRankup() ? Type::PlayerRankUp : Type::PlayerEnchant;
}

}  // namespace

StringId TeamManage::Utility::GetNextGrowthName(const Ptr<PlayerBase>& card, StringId enhance) {
  constexpr StringId kRankUp{925274}, kAwaken{925279}, kPotential{925280};
  Type next = card ? NextGrowth(*card) : Type::PlayerEnchant;
  if (next == Type::PlayerAwakening) return kAwaken;
  if (next == Type::PlayerPotential) return kPotential;
  return next == Type::PlayerRankUp ? kRankUp : enhance;
}

namespace TeamManage::App::Utility {

void ClearSelPlayer() {
  rosterNo = noneRosterNo;
  selPlayer = nullptr;
}

// Rosters are tried in ascending order, so a card in both 1 and 2 gives 1, and a card in none
// gives noneRosterNo.
int GetRosterNo(const PlayerBase& card) {
  for (int roster = Roster::defRosterNo; roster <= Roster::maxRosterNo; ++roster) {
    if (card.IsIncludeToRoster(roster)) return roster;
  }
  return noneRosterNo;
}

void ChangeToEquipment(int uID, bool bCheckRosterNo) {
  // Without the check, the roster that was set before stays in place.
  if (auto card = FindOrTell(uID)) MoveWith(card, bCheckRosterNo ? GetRosterNo(*card) : rosterNo, Type::EquipManage);
}

void MoveToEnchant(int uniqueId, int roster) {
  if (auto card = FindOrTell(uniqueId)) MoveWith(card, roster, NextGrowth(*card));
}

void MoveToTraining(int uniqueId, int roster) {
  if (auto card = FindOrTell(uniqueId)) MoveWith(card, roster, Type::PlayerTraining);
}

void MoveToPotential(int uniqueId, int roster) {
  if (auto card = FindOrTell(uniqueId)) MoveWith(card, roster, Type::PlayerPotential);
}

void OnRosterMove() { AppScene::ForceLoad(SceneType::TeamManageScene, ToInt(Type::Lobby)); }

}  // namespace TeamManage::App::Utility
