#include "crafting/widgets/CraftedCard.h"

#include "cards/PlayerFactory.h"
#include "cards/collection/CollectionManager.h"

Ptr<PlayerBase> CraftedCard::Build() const {
  Ptr<PlayerBase> card = PlayerFactory::BuildNewCard(playerID, enchant, rank);
  if (!card) return card;
  card->playStyle = playStyle;
  card->price = price;
  CollectionManager::Inst().CheckingCard(card);
  return card;
}
