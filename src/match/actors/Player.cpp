/*
 * Builds a player round his card and answers questions about him by reading it, so his stamina and
 * pitch count live on the card and are shared by players that hold the same one. The card getters
 * return 0, false or an empty list for a player without a card, whereas the stamina setters and
 * `IncPitchCount` need one.
 */
#include "match/actors/Player.h"

#include "cards/CardEquipment.h"
#include "cards/PlayerBase.h"
#include "cards/myplayer/MyPlayerBase.h"
#include "match/core/Utility.h"

namespace Match {

Player::Player(Ptr<PlayerBase> card, bool bTool) : playerBase(std::move(card)), bTool(bTool) {
  using enum StatusCategory;
  for (auto layer : {Badge, BadgeEx, Skill, Buff, Dynamic, Condition, Uniform, Staff, Grow, Debuff, MyPlayerSkill}) {
    playerBase->playerStatus.Add(layer, /*bOver*/ true, /*bUnGrow*/ true);
  }
  // The layers may have changed the player's full stamina. The percentage that he has left stays the same; this updates
  // the value.
  SetStaminaRate(playerBase->staminaRate());
  ResetLineupData();
  if (playerBase->playerData) hitParamID = playerBase->playerData->hitParamID;
  if (bTool) return;
  playerStatus = MakePtr<PlayerStatus>();
  playerStatus->Init(*this);
  AddSkill(playerBase->skillUID, true);
}

// The delegated constructor runs first, so `playerStatus->Init` and `AddSkill` see the player
// while `myPlayerBase` is still null.
Player::Player(Ptr<MyPlayerBase> created, bool bTool) : Player(created->playerBase, bTool) { myPlayerBase = created; }

// The copy shares the card too. Its constructor applies the card's layers again and builds a new
// `PlayerStatus`, which is then replaced by the shared one. Records, AI and model are not carried
// over.
Ptr<Player> Player::Clone() const {
  auto copy = MakePtr<Player>(playerBase);
  copy->playerRole = playerRole;
  copy->playerStatus = playerStatus;
  copy->isLeftHand = isLeftHand;
  return copy;
}

void Player::SetMyPlayerBase(Ptr<MyPlayerBase> created) {
  playerBase = created->playerBase;
  myPlayerBase = std::move(created);
}

void Player::ResetLineupData() { lineupData = playerBase ? LineupData(*playerBase) : LineupData(); }

bool Player::IsInFielder() const { return Utility::IsInFielder(playerRole); }

int Player::playerID() const { return playerBase ? playerBase->playerID() : 0; }
int Player::uniqueId() const { return playerBase ? playerBase->uniqueID : 0; }
bool Player::isMyPlayer() const { return playerBase && playerBase->isMyPlayer; }
int Player::teamID() const { return playerBase ? playerBase->teamID() : 0; }
int Player::teamNo() const { return playerBase ? playerBase->teamNo() : 0; }
int Player::cardKind() const { return playerBase ? playerBase->cardKind() : 0; }
uint8_t Player::playerEnchant() const { return playerBase ? playerBase->playerEnchant : 0; }
uint8_t Player::playerRank() const { return playerBase ? playerBase->rank : 0; }
bool Player::isAwaken() const { return playerBase && playerBase->IsAwakening(); }

int Player::gameOverall() const {
  if (!playerBase) return 0;
  const CardStatus& stats = playerBase->playerStatus;
  // The place in the lineup decides, not the current role, so a lineup pitcher is rated as a
  // pitcher even while he bats.
  return isLineupPitcher() ? stats.GetPitcherOverall(stats.statusFlag()) : stats.GetBatterOverall(stats.statusFlag());
}

std::vector<int> Player::GetSetEquipIDs() const {
  if (!playerBase) return {};
  const std::vector<SetEquip>& sets = playerBase->equipment->setEquips;
  // With two sets the list stays empty, even if both are in effect.
  if (sets.size() != 1 || !sets.front().isEffect()) return {};
  return {sets.front().setID};
}

// Anyone else reads 1 here, although `StaminaValue` reports the card's value for him as well.
float Player::StaminaRate() const { return isLineupPitcher() ? playerBase->staminaRate() : 1; }
void Player::SetStaminaRate(float rate) { playerBase->SetStaminaRate(rate); }
float Player::StaminaValue() const { return playerBase ? playerBase->staminaValue() : 0; }
void Player::SetStaminaValue(float value) { playerBase->SetStaminaValue(value); }
void Player::IncPitchCount(int count) { playerBase->pitchCount += count; }

}  // namespace Match
