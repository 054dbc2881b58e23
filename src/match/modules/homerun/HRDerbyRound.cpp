/*
 * Keeps the bracket of a knock-out contest as one flat list of pairings, searched by round number
 * and index. Batters enter the first round by their numbers. `OnResult` compares the two turns of
 * a pairing, and `RoundFinish` does so for a whole round before it carries the winners on. Until
 * `OnResult` has run, a pairing has no winner, so nobody can move up from it.
 */
#include "match/modules/homerun/HRDerbyRound.h"

#include "app/helpers/Lists.h"

namespace Match {

// Null also before `OnResult` and after a draw, as both results are then 0.
HRDerbyRound::Side HRDerbyRound::GetWinner() const {
  if (!isValid()) return nullptr;
  return awayPlayer->result > 0 ? awayPlayer : homePlayer->result > 0 ? homePlayer : nullptr;
}

HRDerbyRound::Side HRDerbyRound::SideWhere(bool isUsers) const {
  if (!isUserCtrl || !isValid()) return nullptr;
  return FirstOrEmpty(std::array{awayPlayer, homePlayer},
                      [&](const Side& side) { return side->isUserCtrl() == isUsers; });
}

HRDerbyRound::Side HRDerbyRound::Place(Side& side, const Ptr<HRDerbyPlayer>& player) {
  if (!player) return nullptr;
  isUserCtrl |= player->isUserCtrl;
  // Each placement begins a new turn without home runs, so placing a batter again discards his old
  // turn here.
  return side = MakePtr<HRDerbyPlayerEx>(player);
}

bool HRDerbyRound::OnResult() {
  if (!isValid()) return false;
  isResult = true;
  // With 7 home runs against 5 the lead is 2: the away batter gets 2 and the home batter -2. At 5
  // against 5 both get 0, and the method returns false.
  int awayLead = awayPlayer->totalCount - homePlayer->totalCount;
  awayPlayer->SetResult(noRound, awayLead);
  homePlayer->SetResult(noRound, -awayLead);
  return awayLead != 0;
}

HRDerbyRounds::Round HRDerbyRounds::AddRound(int noRound, int pIndex, int aIndex, int hIndex) {
  Round known = GetRound(noRound, pIndex);
  if (known) Log::Warning("Round({0},{1}) : round is exists", noRound, pIndex);
  return known ? known : rounds.emplace_back(MakePtr<HRDerbyRound>(noRound, pIndex, aIndex, hIndex));
}

HRDerbyRounds::Round HRDerbyRounds::GetRound(int noRound, int pIndex) const {
  return FirstOrEmpty(rounds, [&](const Round& it) { return it->noRound == noRound && it->playIndex == pIndex; });
}

HRDerbyRounds::Round HRDerbyRounds::FindRound(int noRound, int noAwayPlayer, int noHomePlayer) const {
  return FirstOrEmpty(
      rounds, [&](const Round& it) { return it->noRound == noRound && it->IsBetween(noAwayPlayer, noHomePlayer); });
}

std::vector<HRDerbyRounds::Round> HRDerbyRounds::GetRounds(int noRound, bool isSkipUserCtrl) const {
  return Those(rounds, [&](const Round& it) { return it->noRound == noRound && !(isSkipUserCtrl && it->isUserCtrl); });
}

// Also true for a round that has no pairings.
bool HRDerbyRounds::IsRoundEnd(int noRound) const {
  return std::ranges::all_of(GetRounds(noRound, false), [](const Round& it) { return it->isResult; });
}

Ptr<HRDerbyPlayer> HRDerbyRounds::GetRoundWinner(int noRound, int pIndex) const {
  Round round = GetRound(noRound, pIndex);
  return round && round->GetWinner() ? round->GetWinner()->player : nullptr;
}

bool HRDerbyRounds::Place(int noRound, int index, const Ptr<HRDerbyPlayer>& player) {
  for (const Round& round : GetRounds(noRound, false)) {
    // For a null `player` the setters return null, so the search runs through and ends in false.
    if (round->awayIndex == index && round->SetAwayPlayer(player)) return true;
    if (round->homeIndex == index && round->SetHomePlayer(player)) return true;
  }
  return false;
}

// False if there is no winner yet, or if no pairing of the next round names this `playIndex`, as
// after the final.
bool HRDerbyRounds::SetPlayer(const HRDerbyRound& prev_round) {
  HRDerbyRound::Side winner = prev_round.GetWinner();
  return winner && Place(prev_round.noRound + 1, prev_round.playIndex, winner->player);
}

bool HRDerbyRounds::RoundFinish(int noRound) {
  for (const Round& round : GetRounds(noRound, false)) {
    // A draw stops here with the earlier pairings already decided. The method can still run again
    // later, since `SetResult` adds a turn to the totals only once.
    if (!round->OnResult()) return false;
  }
  if (noRound >= noMaxRound) return true;
  for (const Round& next : GetRounds(noRound + 1, false)) {
    next->SetAwayPlayer(GetRoundWinner(noRound, next->awayIndex));
    next->SetHomePlayer(GetRoundWinner(noRound, next->homeIndex));
    if (!next->isValid()) return false;
  }
  return true;
}

}  // namespace Match
