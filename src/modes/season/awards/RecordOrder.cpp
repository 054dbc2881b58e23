/*
 * Ties each statistic to its comparison and to the counter that makes a player worth listing, with
 * one table for batters and one for pitchers. The public functions pick the table by the class of
 * the record, and `Order` and `Counts` then search it for the type. A type without a row compares
 * all players as equal and lists none of them.
 */
#include "modes/season/awards/RecordOrder.h"

#include "cards/records/BatterRecord.h"
#include "cards/records/PitcherRecord.h"

using UnitEnum::PlayerRecord;
using enum PlayerRecord;

namespace Season {
namespace {

template <class Record>
struct Board {
  PlayerRecord type;
  int (*compare)(const Record&, const Record&);
  /// The counter that has to be above 0 for a player to be ranked.
  typename Record::Type counter;
};

using B = BatterRecord;
// The counter need not be the statistic itself. `B_Homerun` leaves out a batter without home runs,
// but `B_RBI` and `B_AVG` go by `Bat`, so someone with a `Bat` count of 10 and no RBI is still
// listed. `B_AB` and `B_HIT` ask only for a game here and get a further test in `IsValidRecord`.
constexpr Board<B> kBatterBoards[] = {
    {B_Game, B::CompareByGame, B::Type::Game},
    {B_Bat, B::CompareByBat, B::Type::Bat},
    {B_SacrificeHit, B::CompareBySacrificeHit, B::Type::SacrificeHit},
    {B_Hit1, B::CompareByHit1, B::Type::Hit1},
    {B_Hit2, B::CompareByHit2, B::Type::Hit2},
    {B_Hit3, B::CompareByHit3, B::Type::Hit3},
    {B_Homerun, B::CompareByHomerun, B::Type::Homerun},
    {B_RBI, B::CompareByRBI, B::Type::Bat},
    {B_Runs, B::CompareByRuns, B::Type::Runs},
    {B_StrikeOut, B::CompareByStrikeOut, B::Type::StrikeOut},
    {B_Balls, B::CompareByBalls, B::Type::Balls},
    {B_BallD, B::CompareByBallD, B::Type::BallD},
    {B_StealTry, B::CompareByStealTry, B::Type::StealTry},
    {B_StealSuccess, B::CompareByStealSuccess, B::Type::StealSuccess},
    {B_AB, B::CompareByAB, B::Type::Game},
    {B_HIT, B::CompareByHIT, B::Type::Game},
    {B_AVG, B::CompareByAVG, B::Type::Bat},
    {B_OBP, B::CompareByOBP, B::Type::Bat},
    {B_SLG, B::CompareBySLG, B::Type::Bat},
    {B_OPS, B::CompareByOPS, B::Type::Bat},
};

using P = PitcherRecord;
// Rows such as `P_PHit` and `P_ERA` go by `Outs`, so a pitcher with 3 outs and no hit against him
// is listed, while one who has yet to get an out is not. `P_Win`, `P_Save` and `P_Hold` need at
// least one of their own.
constexpr Board<P> kPitcherBoards[] = {
    {P_Game, P::CompareByGame, P::Type::Game},
    {P_Outs, P::CompareByOuts, P::Type::Outs},
    {P_Win, P::CompareByWin, P::Type::Win},
    {P_Lose, P::CompareByLose, P::Type::Lose},
    {P_Save, P::CompareBySave, P::Type::Save},
    {P_OpponentBat, P::CompareByOpponentBat, P::Type::OpponentBat},
    {P_SacrificeHit, P::CompareBySacrificeHit, P::Type::Outs},
    {P_PHit, P::CompareByPHit, P::Type::Outs},
    {P_PHomerun, P::CompareByPHomerun, P::Type::Outs},
    {P_PRuns, P::CompareByPRuns, P::Type::Outs},
    {P_PStrikeOut, P::CompareByPStrikeOut, P::Type::Outs},
    {P_Balls, P::CompareByBalls, P::Type::Outs},
    {P_BallD, P::CompareByBallD, P::Type::Outs},
    {P_QS, P::CompareByQS, P::Type::QS},
    {P_CG, P::CompareByCG, P::Type::CG},
    {P_SHO, P::CompareBySHO, P::Type::SHO},
    {P_Inning, P::CompareByInning, P::Type::Outs},
    {P_BSD, P::CompareByBSD, P::Type::Outs},
    {P_ERA, P::CompareByERA, P::Type::Outs},
    {P_OBA, P::CompareByOBA, P::Type::Outs},
    {P_WHIP, P::CompareByWHIP, P::Type::Outs},
    {P_Hold, P::CompareByHold, P::Type::Hold},
};

// Rows are found by type and not by index, so their order in the table does not matter.
template <class Record>
int Order(std::span<const Board<Record>> boards, PlayerRecord type, const Record& left, const Record& right) {
  auto* board = FindIf(boards, [&](const auto& each) { return each.type == type; });
  return board ? board->compare(left, right) : 0;
}

// The game count has to be above 0 too, whatever counter the row names.
template <class Record>
bool Counts(std::span<const Board<Record>> boards, PlayerRecord type, const Record& record) {
  auto* board = FindIf(boards, [&](const auto& each) { return each.type == type; });
  return board && record.GetRecord(Record::Type::Game) > 0 && record.GetRecord(board->counter) > 0;
}

}  // namespace

int CompareRecords(PlayerRecord type, const B& left, const B& right) {
  // The template argument must be spelled out, since it cannot be deduced from an array where a
  // `std::span` is expected.
  return Order<B>(kBatterBoards, type, left, right);
}

int CompareRecords(PlayerRecord type, const P& left, const P& right) {
  return Order<P>(kPitcherBoards, type, left, right);
}

// A batter with 5 games and a `HIT()` of 0 passes `Counts`, whose row asks only for a game, but is
// turned down here.
bool IsValidRecord(PlayerRecord type, const B& record) {
  return Counts<B>(kBatterBoards, type, record) && (type != B_AB || record.AB() > 0) &&
         (type != B_HIT || record.HIT() > 0);
}

bool IsValidRecord(PlayerRecord type, const P& record) { return Counts<P>(kPitcherBoards, type, record); }

}  // namespace Season
