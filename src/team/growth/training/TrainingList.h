#pragma once

#include "team/growth/widgets/GrowthCardList.h"

/// What the card lists of training and of pass-down have in common.
namespace TrainingList {

std::vector<GrowthCardList::SortOption> Sorts();
/// Shows the card's ten phases, and marks it if it is the chosen one.
void FillCell(GrowthCardItem& cell, const Ptr<PlayerBase>& card, const Ptr<PlayerBase>& chosen);

}  // namespace TrainingList
