#include "crafting/materials/CraftedCard.h"

#include "cards/PlayerFactory.h"
#include "economy/items/collection/CollectionManager.h"

Ptr<PlayerBase> CraftedCard::Build() const {
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(playerID, enchant, rank);
  if (!card) return card;
  card->playStyle = playStyle;
  card->price = price;
  CollectionManager::Inst().CheckingCard(card);
  return card;
}
