/*
 * Answers the requests for the state of the club war and for its rewards. The first shows the
 * ranking, the user's club and its earners, and says whether a reward waits. The second pays for
 * the ended seasons in `WarNews::unpaid` and removes them from it. Both decide by
 * `IsRewardWaiting`, so a reward is announced under the same condition under which it is paid.
 */
#include "social/club/war/ClubBattleDefineTBL.h"
#include "social/club/war/ClubBattleRewardTables.h"
#include "social/club/war/WarMessages.h"
#include "standin/Answer.h"
#include "standin/club/Clubs.h"
#include "standin/club/War.h"
#include "standin/mail/Mails.h"
#include "standin/mail/Paid.h"

using namespace StandIn;

namespace {

// The map is ordered by season, so the first entry is the earliest. If that one has not ended, no
// later one has.
bool IsRewardWaiting(const Users& users, const User& user) {
  const auto& unpaid = user.Of<WarNews>().unpaid;
  return !unpaid.empty() && CurrentWar(users).HasEnded(unpaid.begin()->first);
}

/// 0 for a club without points.
int RankOf(const std::vector<WarClub>& ranking, int clubKey) {
  // The place in the list is the rank, so the ranking must come sorted, and clubs with equal
  // totals still get different ranks.
  auto place = std::ranges::find(ranking, clubKey, &WarClub::clubKey);
  return place == ranking.end() || place->total == 0 ? 0 : static_cast<int>(place - ranking.begin()) + 1;
}

struct WarRewards {
  /// Adds the user's rewards for a season. The one for the club's rank is only for users who have earned enough points.
  void Add(const Users& users, int userKey, int clubKey, int season) {
    // `clubKey` is the club for which the user played in that season, which need not be their
    // present one.
    int64_t points = PointsInWar(users, userKey, clubKey, season);
    if (points >= static_cast<int>(ClubBattleDefineTBL::GetData(ClubBattleDefine::Default_Reword_Point)))
      AddAll(forRank, ClubBattleRankingRewardTBL::GetRewardData(RankOf(WarRanking(users, season), clubKey)));
    AddAll(forPoints, ClubBattlePointRewardTBL::GetData(points));
  }

  std::vector<ItemUnit> forRank, forPoints;

 private:
  static void AddAll(std::vector<ItemUnit>& rewards, const auto* band) {
    // Without a matching band there is nothing to add, and entries that are not valid items are
    // left out.
    if (band) std::ranges::copy_if(band->rewards, std::back_inserter(rewards), &ItemUnit::isValid);
  }
};

}  // namespace

ANSWER(PROTOCOL_TYPE::R_CLUB_BATTLE_INFO) {
  constexpr uint8_t kDivision = 0;
  const Users& users = session.peers().users;
  User& user = session.user();
  WarSeason war = CurrentWar(users);
  // While the war is closed, the client asks at every visit to the club and shows whatever it gets, so each result is
  // sent once.
  bool isNews = war.isOpen() ||
                (HasEnteredWar(users, user.clubKey) && std::exchange(user.Of<WarNews>().seenResult, war.no) != war.no);
  // The reward may come from another club, to which the user belonged before.
  bool isWaiting = IsRewardWaiting(users, user);
  if (user.clubKey == 0 || !(isWaiting || isNews)) return session.Reply(Net::GProtocol::WarRefusal::NothingNew);

  std::vector<WarClub> ranking = WarRanking(users, war.no);
  auto standing = [&](const WarClub& club) {
    return [&](PacketWriter& out) {
      out.Write(uint8_t(club.tookPart), uint8_t(Count(FindClub(users, club.clubKey)->members)), club.total, club.bonus);
    };
  };
  // A club that has not entered the war is missing from the ranking; the reply then describes it
  // by an empty standing.
  auto own = std::ranges::find(ranking, user.clubKey, &WarClub::clubKey);
  std::vector<WarClub> others = ranking;
  std::erase_if(others, [&](const WarClub& club) { return club.clubKey == user.clubKey; });
  auto writeClub = [&](PacketWriter& out, const WarClub& each) {
    const StandIn::Club& club = *FindClub(users, each.clubKey);
    // The rank comes from the full ranking, not from `others`. If the user's club is second, the
    // others show 1, 3, 4 and so on.
    out.Write(each.clubKey, kDivision, club.emblem, club.nation, uint8_t(club.level()), RankOf(ranking, each.clubKey),
              club.name, standing(each));
  };
  // The members arrive sorted by points, so counting the calls of the writer gives their places.
  int place = 0;
  auto writeMember = [&](PacketWriter& out, const WarMember& member) {
    out.Write(member.userKey, ++place, member.points);
  };
  session.Reply(kOK, isWaiting, war.secondsLeft, war.no, Counted<uint8_t>(others, writeClub),
                Counted<uint8_t>(WarMembersOf(users, user.clubKey, war.no), writeMember), RankOf(ranking, user.clubKey),
                standing(own == ranking.end() ? WarClub{.clubKey = user.clubKey} : *own));
}

ANSWER(PROTOCOL_TYPE::R_CLUB_BATTLE_REWARD) {
  const Users& users = session.peers().users;
  User& user = session.user();
  if (!IsRewardWaiting(users, user)) return session.Reply(Net::GProtocol::WarRefusal::NothingNew);
  WarRewards rewards;
  int latest = 0;
  // Paying and removing happen in one step, so no season is paid twice, and a season still running
  // stays for later.
  std::erase_if(user.Of<WarNews>().unpaid, [&](const auto& played) {
    auto [season, clubKey] = played;
    if (!CurrentWar(users).HasEnded(season)) return false;
    rewards.Add(users, user.userKey, clubKey, season);
    // The entries are visited in ascending order, so this ends up as the highest season that was
    // paid.
    latest = season;
    return true;
  });
  // The answer reports no balance, so money comes by mail, too.
  for (const auto* items : {&rewards.forRank, &rewards.forPoints}) {
    for (const ItemUnit& item : *items) SendMail(user, item, MailKind::Game);
  }
  session.Reply(kOK, latest, Units(rewards.forRank), Units(rewards.forPoints));
}
