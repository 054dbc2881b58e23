#include "crafting/legend/LegendManager.h"

#include "cards/CardManager.h"

CardList LegendManager::GetRegisterPossibleList(const PlayerMaterial& material) {
  CardList cards = CardManager::Inst().GetPlayers_Player();
  std::erase_if(cards, [&](const Ptr<PlayerBase>& card) { return !material.Accepts(*card); });
  return cards;
}
