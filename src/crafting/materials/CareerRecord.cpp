/*
 * Fills a record table with a player's career, choosing batting or pitching columns.
 */
#include "crafting/materials/CareerRecord.h"

#include "cards/PlayerBase.h"
#include "cards/widgets/PlayerRecordUI.h"
#include "match/simulation/records/RealRecord.h"

void ShowCareer(Unit::PlayerRecordUI& columns, const PlayerBase& player) {
  using enum UnitEnum::PlayerRecord;
  constexpr std::array kBatter{B_AB, B_AVG, B_HIT, B_Homerun, B_RBI, B_Runs, B_StealSuccess, B_Balls, B_OBP};
  constexpr std::array kPitcher{P_ERA, P_Win, P_Lose, P_Save, P_Hold, P_Inning, P_WHIP, P_PStrikeOut, P_Balls};
  // Both arrays must have the same length, 9, since one reference has to fit either. A column
  // added to one needs a partner in the other.
  const auto& types = player.isPitcher() ? kPitcher : kBatter;
  for (int column = 0; column < Count(types); ++column) columns.SetType(column, types[column]);
  columns.Apply(MakePtr<RealRecord>(player));
}
