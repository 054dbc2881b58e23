/*
 * Packs a card's leader board places into one integer, where ShiftOf finds the bits of a board for
 * both reading and writing.
 */
#include "cards/records/PlayerRecRank.h"

using enum UnitEnum::PlayerRecord;

// The position in this list decides a board's bits, so reordering it changes what a packed value
// means. Fifteen boards use 60 bits, which leaves the sign bit free.
constexpr std::array kBoards{B_AVG, B_HIT,  B_Homerun, B_StealSuccess, B_RBI,        B_Runs, B_OBP, B_SLG,
                             P_Win, P_Save, P_WHIP,    P_Inning,       P_PStrikeOut, P_ERA,  P_Hold};

static std::optional<int> ShiftOf(UnitEnum::PlayerRecord recType) {
  auto board = std::ranges::find(kBoards, recType);
  if (board == kBoards.end()) return {};
  // P_Win, at index 8, begins at bit 32.
  return 4 * (board - kBoards.begin());
}

int PlayerRecRank::GetRanking(UnitEnum::PlayerRecord recType) const {
  auto shift = ShiftOf(recType);
  return shift ? value >> *shift & 15 : 0;
}

void PlayerRecRank::SetRanking(UnitEnum::PlayerRecord recType, int ranking) {
  // The old place is cleared first, or its bits would mix with the new ones. Only four bits are
  // kept, so 16 would be stored as 0.
  if (auto shift = ShiftOf(recType)) value = (value & ~(int64_t{15} << *shift)) | int64_t{ranking & 15} << *shift;
}

std::string PlayerRecRank::ToString() const {
  std::string text = Format("0x{0:X16} ", value);
  for (auto board : kBoards) {
    if (int place = GetRanking(board)) text += Format(", {0}({1})", board, place);
  }
  return text;
}
