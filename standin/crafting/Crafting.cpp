#include "standin/crafting/Crafting.h"

#include "standin/keeping/KeptAsJson.h"

USER_KEEPS(Crafting)

namespace StandIn {

Legend::CardState Crafting::Legend::state() const {
  using enum ::Legend::CardState;
  if (isOver) return FinalComplete;
  if (!isStarted) return None;
  return timeLeft() > TimeSpan() ? Manufacture : Complete;
}

}  // namespace StandIn
