#include "match/actors/GiveWay.h"

void GiveWay::UpdateFixedStep(const Match::GameManager& game) {
  // The later one has the last word on where somebody stands.
  ShareBags(game);
  KeepToLanes(game);
  ClearThePlate(game);
  ClearFieldersWay(game);
  LetTheBallPass(game);
}
