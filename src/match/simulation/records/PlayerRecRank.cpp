/*
 * Packs the ranking on each listed board into four bits of one integer; the board's place in the
 * list gives the shift.
 */
#include "match/simulation/records/PlayerRecRank.h"

static std::optional<int> ShiftOf(UnitEnum::PlayerRecord recType) {
  using enum UnitEnum::PlayerRecord;
  // B_Homerun is third, so its shift is 4 * 2 = 8; another order would misread values already
  // packed.
  constexpr std::array boards{B_AVG, B_HIT,  B_Homerun, B_StealSuccess, B_RBI,        B_Runs, B_OBP, B_SLG,
                              P_Win, P_Save, P_WHIP,    P_Inning,       P_PStrikeOut, P_ERA,  P_Hold};
  auto board = std::ranges::find(boards, recType);
  if (board == boards.end()) return {};
  return 4 * (board - boards.begin());
}

int PlayerRecRank::GetRanking(UnitEnum::PlayerRecord recType) const {
  auto shift = ShiftOf(recType);
  return shift ? value >> *shift & 15 : 0;
}

void PlayerRecRank::SetRanking(UnitEnum::PlayerRecord recType, int ranking) {
  // The old four bits are cleared first; a ranking of 16 would be stored as 0.
  if (auto shift = ShiftOf(recType)) value = (value & ~(int64_t{15} << *shift)) | int64_t{ranking & 15} << *shift;
}
