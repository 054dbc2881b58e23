/*
 * Holds the card that a widget shows: `Apply` replaces it with any card, while `Adjust` accepts
 * only a newer object for the same card, and subclasses add the drawing.
 */
#include "cards/widgets/CardUI.h"

#include "app/helpers/Debug.h"
#include "cards/PlayerFactory.h"
#include "cards/widgets/PlayerInMatch.h"

int CardUI::uniqueID() const { return playerBase ? playerBase->uniqueID : 0; }
int CardUI::playerID() const { return playerBase ? playerBase->playerID() : 0; }

void CardUI::Apply(int playerUID, uint8_t enchant, uint8_t rank) { Apply(GetPlayerBase(playerUID, enchant, rank)); }
void CardUI::Apply(const PlayerInMatch& player) { playerBase = player.card; }

bool CardUI::Adjust(int playerUID, uint8_t enchant, uint8_t rank) {
  return Adjust(GetPlayerBase(playerUID, enchant, rank));
}

bool CardUI::Adjust(const Ptr<PlayerBase>& player) {
  if (!player) return false;
  // Both ids must match. An empty widget has 0 for both, so a card with other ids is refused and
  // logged, not stored.
  if (player->uniqueID != uniqueID() || player->playerID() != playerID()) {
    Debug::LogWarningFormat("[CardUI] Refresh Error : uID - {0} != {1}, playerUID - {2} != {3} )", uniqueID(),
                            player->uniqueID, playerID(), player->playerID());
    return false;
  }
  playerBase = player;
  return true;
}

// The qualified call bypasses an override of the pointer version, so this checks and stores the
// card but doesn't redraw.
bool CardUI::Adjust(const PlayerInMatch& player) { return CardUI::Adjust(player.card); }

Ptr<PlayerBase> CardUI::GetPlayerBase(int playerUID, uint8_t enchant, uint8_t rank) {
  return PlayerFactory::BuildNewCard(playerUID, enchant, rank);
}

Ptr<PlayerBase> CardUI::GetPlayerBase(int playerID, PlayStyle playStyle) {
  return PlayerFactory::BuildNewCard(playerID, playStyle);
}
