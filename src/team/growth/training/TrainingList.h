#pragma once

#include "team/growth/widgets/GrowthCardList.h"

/// Shared by two lists of cards. In one the user picks the card to train; in the other, the card that receives a
/// trained phase from another one.
namespace TrainingList {

std::vector<GrowthCardList::SortOption> Sorts();
/// Shows the grades of the card's ten phases of training, and marks it if it is the chosen one.
void FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card, const Ptr<PlayerBase>& chosen);

}  // namespace TrainingList
