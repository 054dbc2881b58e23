/*
 * Makes each week's challenges, builds their opposing teams and works out where a user stands in
 * them. Offers are not stored: OfWeek derives them from the week's number and the tables, so a
 * past week can be rebuilt at any time. What is kept is each user's Attempts, under the week and
 * `teamUID`. ChallengeStanding joins an offer with those attempts, and both ChallengesOf, for the
 * list, and SettleChallenges, for rewards left unclaimed, decide by its result.
 */
#include "standin/challenge/Challenges.h"

#include "cards/tables/PlayerTBL.h"
#include "league/TeamUtility.h"
#include "modes/challenge/tables/ChallengeAITeamSettingTBL.h"
#include "modes/challenge/tables/ChallengeTeamTables.h"
#include "modes/season/SeasonUtility.h"
#include "standin/Peers.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/mail/Mails.h"
#include "standin/modes/Week.h"

USER_KEEPS(Challenges)

using Challenge::ActionType;
using Challenge::PlayChoice;

namespace StandIn {
namespace {

constexpr int kClubs = 10;
constexpr int kSilverPack = 102, kGoldPack = 103, kVersusTicket = 203, kUpgradeManual = 208;

// The same two events return each week, and only `week` differs. Their `eventID` is what sets them
// apart from weekly challenges, whose `eventID` stays 0.
std::vector<ChallengeOffer> Events(int week) {
  return {{.week = week,
           .eventID = 1,
           .teamUID = 907,
           .order = 1,
           .kind = ActionType::Simulation,
           .ways = PlayChoice::SimulationOnly,
           .startInning = 7,
           .winsNeeded = 1,
           .rewards = {{kSilverPack, 1}, {kVersusTicket, 3}}},
          {.week = week,
           .eventID = 2,
           .teamUID = 903,
           .order = 2,
           .startInning = 8,
           .starter = 1,
           .winsNeeded = 2,
           .rewards = {{kGoldPack, 1}, {kUpgradeManual, 2}}}};
}

/// A weekly challenge. Each week its opponent is the next club.
ChallengeOffer Weekly(int week, const ChallengeAITeamSettingData& row) {
  // The club moves on by one each week and starts over after the tenth: order 3 meets club (12 +
  // 3) % 10 + 1 = 6 in week 12, and club 7 in week 13. `aiType` carries two things: values above
  // kActionTypes mean Action, and the remainder less one is the class.
  return {.week = week,
          .teamUID = (week + row.aiTeamOrder) % kClubs + 1,
          .gameIndex = row.aiTeamOrder,
          .rankType = uint8_t(row.aiType % ChallengeKey::kActionTypes - 1),
          .rank = uint8_t(row.rank),
          .order = uint8_t(row.aiTeamOrder),
          .kind = row.aiType > ChallengeKey::kActionTypes ? ActionType::Action : ActionType::Simulation,
          .ways = row.playType,
          .startInning = uint8_t(row.startInning),
          .starter = uint8_t(row.sp_No),
          .winsNeeded = row.UserMaxCount,
          .rewards = row.lstReward};
}

/// How many made-up users have won this challenge. All users together need `winsNeeded` wins. The made-up ones win more
/// from day to day, until only one win is missing; in the lowest class (`rankType` 0), only one is missing from the
/// start.
int MadeUpWins(const ChallengeOffer& offer) {
  // No days are left on the last day of the week, and the count stays at 0 afterwards, so a past
  // week keeps its final state. With 20 wins needed, class 2 and 3 days left, there are 20 - 1 - 2
  // * 3 = 13 made-up wins.
  int daysLeft = std::max(offer.week * kDaysInWeek - 1 - DayNo(), 0);
  return std::max(offer.winsNeeded - 1 - offer.rankType * daysLeft, 0);
}

/// A computer's player. His enchant level rises with the challenge's class (`rankType`), and is one higher in the first
/// challenge of each class.
MatchPlayer Strengthened(int playerID, const ChallengeOffer& offer, const ChallengeSettingDifficultData& difficulty) {
  // With a `playerEnchant` of 2, the first challenge of class 1 gives 2 + 6 + 1 = 9, and the
  // others of that class give 8.
  constexpr int kEnchantsPerClass = 6;
  MatchPlayer player{
      .playerID = playerID,
      .enchant = uint8_t(difficulty.playerEnchant + offer.rankType * kEnchantsPerClass + (offer.rank == 1)),
      .rank = uint8_t(difficulty.playerRank),
      .playStyle = uint8_t(Season::Utility::GetAIPlayStyle(playerID)),
      .potentialGrade = difficulty.potentialGrade,
      .isAwakened = difficulty.btAwakening != 0};
  // The added stats depend on the opposing team and the player's main position; without a matching
  // row they stay at 0.
  const auto* training = ChallengeUpStatTBL::FindRow([&](const ChallengeUpStatData& row) {
    return row.teamUID == offer.teamUID && row.playerCardPos == PlayerTBL::GetData(playerID)->mainPosition;
  });
  if (training) std::ranges::copy(training->stats, player.addedStats.begin());
  return player;
}

}  // namespace

const SeasonTeamLineupData& ChallengeLineup(int teamID, bool isWithDH) {
  // The rows are told apart by their order alone: the team's first row is the lineup with a
  // designated hitter, its second the one without.
  auto both = ChallengeTeamLineupTBL::FindRows(&ChallengeTeamLineupData::teamID, teamID);
  return *At(both, isWithDH ? 0 : 1);
}

std::vector<ChallengeOffer> ChallengeOffer::OfWeek(int week) {
  std::vector<ChallengeOffer> offers;
  for (const auto* row : ChallengeAITeamSettingTBL::FindRows(&ChallengeAITeamSettingData::term, kTerm))
    offers.push_back(Weekly(week, *row));
  std::ranges::move(Events(week), std::back_inserter(offers));
  return offers;
}

std::optional<ChallengeOffer> ChallengeOffer::Find(int week, bool isEvent, int teamUID, int gameIndex) {
  for (const ChallengeOffer& offer : OfWeek(week)) {
    if (offer.isEvent() == isEvent && offer.teamUID == teamUID && offer.gameIndex == gameIndex) return offer;
  }
  return {};
}

// A weekly challenge of week 12 is open through week 13, an event of week 12 only until that week
// ends.
bool ChallengeOffer::isOpenToClaims() const { return WeekNo() <= (isEvent() ? week : week + 1); }

int ChallengeOffer::teamID() const { return isEvent() ? teamUID : Manage::Utility::GetTeamIDFromTeamNO(teamUID); }

const User& ChallengeOffer::Owner(const Peers& peers) const {
  // The made-up users' keys follow the club numbers without gaps: club 1 has kFirstMadeUpKey
  // itself, club 2 the next key.
  return peers.users.all().at(Users::kFirstMadeUpKey + Manage::Utility::GetTeamNoFromTeamID(teamID()) - 1);
}

MatchTeam ChallengeOffer::Team() const {
  const auto* difficulty = ChallengeSettingDifficultTBL::GetData(teamUID);
  if (!difficulty) throw GameError(Format("challenge team {0} has no difficulty", teamUID));
  MatchTeam team{.teamID = teamID(), .starter = starter, .badges = difficulty->aiTeamDecks};
  team.Enlist(ChallengeLineup(teamID(), true),
              [&](int playerID) { return Strengthened(playerID, *this, *difficulty); });
  // The order in `lstStaffs` decides the post. The staff id also serves as the unique id, as these
  // staff belong to no user's collection.
  for (int post = 0; int staffID : difficulty->lstStaffs) {
    team.staff[post].staffID = team.staff[post].uniqueID = staffID;
    ++post;
  }
  return team;
}

// A challenge that was never played yields zeros and, unlike with Edit, no entry is created, so
// this works on a const user.
Challenges::Attempts Challenges::At(const ChallengeOffer& offer) const {
  auto found = attempts.find({offer.week, offer.teamUID});
  return found == attempts.end() ? Attempts{} : found->second;
}

// `mine` is looked up through `offer`, not through the parameter, which has been moved from by
// then. This needs `offer` to be declared before `mine` in the struct.
ChallengeStanding::ChallengeStanding(const Peers& peers, const User& user, ChallengeOffer challenge)
    : offer(std::move(challenge)), mine(user.Of<Challenges>().At(offer)) {
  constexpr int kPlaysPerMadeUpWin = 3;
  if (!offer.isEvent()) wins = MadeUpWins(offer);
  plays = wins * kPlaysPerMadeUpWin;
  // An event counts this user's attempts alone. A weekly challenge adds those of all users to the
  // made-up ones: with 19 made-up wins of 20 needed, which count as 57 plays, one real win fills
  // it.
  for (const auto& [key, other] : peers.users.all()) {
    if (offer.isEvent() && key != user.userKey) continue;
    Challenges::Attempts his = other.Of<Challenges>().At(offer);
    plays += his.plays;
    wins += his.wins;
  }
}

// Goes through the challenges that the user has a record of, mails what is due and then drops old
// records. The mailing must come first, because it relies on the records that are dropped.
void SettleChallenges(const Peers& peers, User& user) {
  Challenges& record = user.Of<Challenges>();
  for (auto& [key, attempts] : record.attempts) {
    for (const ChallengeOffer& offer : ChallengeOffer::OfWeek(key.first)) {
      // While a reward can still be claimed, it is left for the user to collect.
      if (offer.teamUID != key.second || offer.isOpenToClaims()) continue;
      if (!ChallengeStanding(peers, user, offer).isClaimable()) continue;
      // The record may outlive this call, as that of last week's event does, so the mark keeps the
      // next call from mailing the same rewards again.
      attempts.isRewarded = true;
      for (const ItemUnit& reward : offer.rewards) SendMail(user, reward, MailKind::Game);
    }
  }
  // The record of a match that began before midnight is kept, because it may still be won.
  std::erase_if(record.attempts, [&](const auto& entry) {
    // Records of this week and the last one stay: in week 14, those of week 12 go and those of
    // week 13 remain.
    return entry.first.first < WeekNo() - 1 && !(record.game.isOn() && record.gameOf == entry.first);
  });
}

std::vector<ChallengeStanding> ChallengesOf(const Peers& peers, const User& user) {
  std::vector<ChallengeStanding> listed;
  // This week's challenges come first, whatever their state. Last week's events drop out here,
  // since they closed with their week.
  for (int week : {WeekNo(), WeekNo() - 1}) {
    for (const ChallengeOffer& offer : ChallengeOffer::OfWeek(week)) {
      ChallengeStanding standing(peers, user, offer);
      if (week == WeekNo() || (offer.isOpenToClaims() && standing.isClaimable())) listed.push_back(standing);
    }
  }
  return listed;
}

}  // namespace StandIn
