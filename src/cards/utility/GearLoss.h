#pragma once

#include "cards/PlayerBase.h"

namespace Manage::Utility {

/// Adds to a question about using up cards that their equipment is lost too, if they wear any.
std::string WithGearLoss(std::string question, const CardList& cards);

}  // namespace Manage::Utility
