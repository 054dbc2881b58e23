/*
 * Decides which cards fit a slot of a crafting recipe and keeps the card put into it. `cardType`
 * tells whether the slot names a player or sets conditions, `Accepts` tests a card accordingly,
 * and the list of candidates and the slot's state build on that. `Register` unpacks the server's
 * number into the fields that `BuildCard` then shows.
 */
#include "cards/recipes/PlayerMaterial.h"

#include "cards/CardManager.h"
#include "cards/PlayerFactory.h"

static bool GetAllPositionCheck(const PlayerBase& player, int materialPosition) {
  return materialPosition == kAnyPosition || materialPosition == (player.isPitcher() ? kAnyPitcher : kAnyBatter) ||
         materialPosition == ToInt(player.mainPosition());
}

PlayerMaterialData::GrowType PlayerMaterialData::type() const {
  // The order matters, as a slot may ask for several kinds of growth and the highest must win. A
  // field of -1 fails the tests for more than 0.
  if (isAwakening) return GrowType::Awakening;
  if (rank > 0) return GrowType::Rank;
  return enchant > 0 ? GrowType::Enchant : GrowType::None;
}

bool PlayerMaterialData::HasConditions() const {
  return kind != -1 || team != -1 || overall != -1 || enchant != -1 || rank != -1 || position != -1;
}

PlayerMaterial::CardType PlayerMaterial::cardType() const {
  // A named player goes before any conditions, but only if `fixEnchant` is set as well.
  if (data.playerID != -1 && data.fixEnchant != -1) return CardType::FixEnchant;
  return data.HasConditions() ? CardType::Condition : CardType::None;
}

bool PlayerMaterial::Accepts(const PlayerBase& card) const {
  auto isGrown = [&](int leastEnchant, int leastRank, bool mustBeAwakened) {
    // These are minimums, so a higher card fits too, and -1 lets every level pass without a test
    // of its own. Kind and team must be equal, which is why -1 is tested for them below.
    return card.playerEnchant >= leastEnchant && card.rank >= leastRank && (!mustBeAwakened || card.IsAwakening());
  };
  if (cardType() == CardType::FixEnchant) {
    return card.playerID() == data.playerID && isGrown(data.fixEnchant, data.fixRank, data.fixIsAwakening);
  }
  // A slot of type None accepts no card.
  return cardType() == CardType::Condition && (data.kind == -1 || card.cardKind() == data.kind) &&
         (data.team == -1 || card.teamNo() == data.team) && card.overall() >= data.overall &&
         isGrown(data.enchant, data.rank, data.isAwakening) && GetAllPositionCheck(card, data.position);
}

CardList PlayerMaterial::GetRegisterPossibleList() const {
  // Players whom the user has created are never offered as material.
  CardList cards = CardManager::Inst().GetPlayers_Player();
  // `cards` is a copy, so the manager's own list stays whole.
  std::erase_if(cards, [this](const auto& card) { return !Accepts(*card); });
  return cards;
}

PlayerMaterial::RegisterState PlayerMaterial::registerState() const {
  if (bRegister()) return RegisterState::Complete;
  // This tests all the user's cards on each call; a filled slot returns before it.
  return GetRegisterPossibleList().empty() ? RegisterState::Default : RegisterState::Possible;
}

Ptr<PlayerBase> PlayerMaterial::BuildCard() const {
  Ptr<PlayerBase> card =
      bRegister() ? PlayerFactory::BuildNewCard(registerPlayerID, enchant, rank)
                  : PlayerFactory::BuildNewCard(data.playerID, std::max(0, data.fixEnchant), std::max(0, data.fixRank));
  if (card) card->Set_Awakening(bRegister() ? isAwakening() : data.fixIsAwakening);
  return card;
}

void PlayerMaterial::Register(int packed) {
  constexpr int kAwakened = 14;
  int growth = packed % 100;
  registerPlayerID = packed / 100;
  enchant = std::min<int>(growth, kMaxEnchant);
  btAwakening = growth == kAwakened;
  // 123407 gives player 1234 with enchant 7 and rank 0; 123412 gives enchant 10 and rank 2.
  // Awakening is tested first, since 14 would otherwise become rank 4.
  rank = btAwakening ? kMaxRank : growth > kMaxEnchant ? growth % 10 : 0;
}

int PlayerMaterial::playerOverAll() const {
  // `Register` doesn't set `playerUID`, so the caller has to set it for this to find the card.
  Ptr<PlayerBase> card = playerUID > 0 ? CardManager::Inst().FindCard(playerUID) : nullptr;
  return card ? card->overall() : -1;
}

// Prints what the slot asks for, not the card put into it.
std::string PlayerMaterial::ToString() const {
  return Format(
      "PlayerMaterial - PlayerID : {0}. Kind : {1}. Team : {2}. Overall : {3}. Enchant : {4}. Rank : {5}. Position : "
      "{6}. "
      "Awakening : {7}.",
      data.playerID, data.kind, data.team, data.overall, data.enchant, data.rank, data.position, data.isAwakening);
}
