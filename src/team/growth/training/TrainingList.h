#pragma once

#include "team/growth/widgets/GrowthCardList.h"

/// For the two lists from which the user picks a card: one to train, and one that receives a trained phase from another
/// card.
namespace TrainingList {

std::vector<GrowthCardList::SortOption> Sorts();
/// Shows the grades of the card's ten phases of training, and marks it if it is the chosen one.
void FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card, const Ptr<PlayerBase>& chosen);

}  // namespace TrainingList
