#pragma once

#include "cards/PlayerBase.h"

namespace Manage::Utility {

/// Adds to the question that the cards' equipment will be lost with them, if they wear any.
std::string WithGearLoss(std::string question, const CardList& cards);

}  // namespace Manage::Utility
