/*
 * Keeps one team's lineup, substitutions, counters, stamina and runs. The last entry of `pitchers`
 * is the man on the mound, and `order` holds the batters by slot; Change() edits both and so
 * decides whom later counters belong to. The Game counters double as the record of who has already
 * played. Counters are held by match id and are converted only when they leave the book.
 */
#include "standin/live/TeamBook.h"

#include "cards/rosters/LineupData.h"

namespace StandIn {

// `pitchers` is built from the member `team`, so `team` must stay declared before it.
TeamBook::TeamBook(MatchTeam entered) : team(std::move(entered)), pitchers{team.startingPitcher().playerID} {
  Counter(pitcher(), Pitching::Game) = 1;
  for (const MatchPlayer& player : team.players) {
    // Players without a slot in the batting order are skipped, so their Game counter stays 0 and
    // Change() can still bring them in.
    if (!HasIndex(order, player.batterSlot)) continue;
    order[player.batterSlot] = player.playerID;
    Counter(player.playerID, Batting::Game) = 1;
  }
}

// Each call checks one change against the lineup left by those before it. A refusal leaves the
// lineup alone, but not the changes already made, which is why Scorebook::Change() works on a
// copy.
bool TeamBook::Change(const Match::ChangeData& change) {
  int in = change.in.id, out = change.out.id;
  if (in == out || change.in != Named(in) || change.out != Named(out) || !IsInLineup(out) || !team.Find(in))
    return false;
  if (IsInLineup(in)) {
    // Both men are already playing, so they only swap positions. The batting order stays the same,
    // and the pitcher can't take part.
    if (in == pitcher() || out == pitcher()) return false;
  } else if (Contains(pitchers, in) || Counter(in, Batting::Game) > 0) {
    // Whoever has pitched or batted in this match can't come back.
    return false;
  } else if (out == pitcher()) {
    // Only a pitcher from outside the starting rotation may relieve.
    if (!team.Find(in)->isPitcher() || team.Find(in)->pitcherSlot < Match::kRotationLength) return false;
    pitchers.push_back(in);
    pitchCount = 0;
    Counter(in, Pitching::Game) = 1;
  } else {
    if (team.Find(in)->isPitcher()) return false;
    // The new man takes the same slot, on which Scorebook::Change() relies to replace a runner.
    std::ranges::replace(order, out, in);
    Counter(in, Batting::Game) = 1;
  }
  changes.push_back({Count(changes) + 1, change.in, change.out});
  return true;
}

void TeamBook::Store(const std::vector<Match::xPlayerRecord>& records, CardCounters& into) const {
  for (const Match::xPlayerRecord& record : records) {
    // Totals replace the old values and are not added. Unknown players are dropped here, because
    // Records() and ByCard() use the result of Find() without a check.
    if (!team.Find(record.playerID) || !HasIndex(Counters(), record.recordType)) continue;
    into[record.playerID][record.recordType] = record.recordValue;
  }
}

std::vector<Match::xPlayerRecord> TeamBook::Records(const CardCounters& counters) const {
  std::vector<Match::xPlayerRecord> records;
  for (const auto& [id, values] : counters) {
    const MatchPlayer& player = *team.Find(id);
    for (int type = 0; type < Count(values); ++type) {
      // The index of a counter is its record type, the same pairing that Store() reads back.
      if (values[type] != 0)
        records.push_back({id, type, values[type], player.isCreated(), player.isAwakened, player.potentialGrade});
    }
  }
  return records;
}

CardCounters TeamBook::ByCard(const CardCounters& counters) const {
  CardCounters byCard;
  for (const auto& [id, values] : counters) {
    if (values != Counters()) byCard[team.Find(id)->uniqueID] = values;
  }
  return byCard;
}

float TeamBook::stamina() const {
  // A pitcher who has not thrown yet has no entry and counts as fresh.
  return stamina_.contains(pitcher()) ? stamina_.at(pitcher()) : team.Find(pitcher())->fullStamina();
}

void TeamBook::SetStamina(int id, float points) {
  MatchPlayer* player = team.Find(id);
  if (!player) return;
  // The exact points are kept here, so that small costs add up. The player himself gets a value
  // made from whole points: 41.7 is passed on as 41.
  stamina_[id] = std::clamp<float>(points, 0, player->fullStamina());
  player->stamina = player->StaminaFromPoints(TruncToInt(stamina_[id]));
}

int TeamBook::runs() const {
  int total = 0;
  for (auto [inning, scored] : runsByInning) total += scored;
  return total;
}

std::vector<Match::xInningScore> TeamBook::innings() const {
  std::vector<Match::xInningScore> entries;
  for (auto [inning, scored] : runsByInning) entries.push_back({uint16_t(inning), uint16_t(scored)});
  return entries;
}

Match::BaseRecord TeamBook::line() const {
  using enum BatterRecord::Type;
  Match::BaseRecord line;
  for (const auto& [id, his] : batting) {
    line.hits += At(his, Hit1) + At(his, Hit2) + At(his, Hit3) + At(his, Homerun);
    line.balls += At(his, Balls) + At(his, BallD);
    line.errors += At(his, BError);
  }
  for (const auto& [id, his] : pitching) line.errors += At(his, Pitching::PError);
  return line;
}

}  // namespace StandIn
