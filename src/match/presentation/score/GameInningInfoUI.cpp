/*
 * Turns the ball, strike and out counts into lit lamps, with one helper serving the three rows.
 */
#include "match/presentation/score/GameInningInfoUI.h"

#include "match/core/GameInfo.h"

TEMPLATE("GamePlay/Item/CountLamps", GameInningInfoUI)

static void ApplyCount(std::span<const Ref<Toggle>> lamps, int count) {
  // Lamps light from the left: a count of 2 on three lamps gives on, on, off. A count above the
  // row's length lights the whole row.
  for (int lamp = 0; lamp < Count(lamps); ++lamp) lamps[lamp]->Set(lamp < count);
}

void GameInningInfoUI::Apply(const Match::GameInfo& info) {
  ApplyBallsStrikes(info.ballCount, info.strikeCount);
  ApplyOuts(info.outCount);
}

void GameInningInfoUI::ApplyBallsStrikes(int bCount, int sCount) {
  ApplyCount(toggle_Balls, bCount);
  ApplyCount(toggle_Strikes, sCount);
}

void GameInningInfoUI::ApplyOuts(int oCount) { ApplyCount(toggle_Outs, oCount); }
