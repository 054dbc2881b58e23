// The list of challenges, a look at an opponent, and the rewards.

#include "app/helpers/Lists.h"
#include "league/MatchTypes.h"
#include "modes/challenge/messages/ChallengeMessages.h"
#include "modes/season/tables/SeasonTeamLineupTBL.h"
#include "standin/Answer.h"
#include "standin/challenge/Challenges.h"
#include "standin/modes/Week.h"

using namespace StandIn;

namespace {

constexpr int kNoDate = 0, kNoClearData = 0;

void WriteEvent(PacketWriter& out, const ChallengeStanding& it) {
  const ChallengeOffer& offer = it.offer;
  out.Write(offer.eventID, offer.order, offer.teamUID, it.plays, it.wins, offer.winsNeeded, uint8_t(offer.kind),
            offer.startInning, offer.starter);
  for (const ItemUnit& reward : offer.rewards) out.Write(reward.itemID, int(reward.itemCount));
  out.Write(kNoDate, kNoDate);
}

void WriteWeeklyProgress(PacketWriter& out, const ChallengeStanding& it) {
  const ChallengeOffer& offer = it.offer;
  out.Write(offer.week, offer.teamUID, offer.gameIndex, offer.rankType, uint8_t(offer.kind), it.mine.wins,
            it.mine.isRewarded, kNoClearData);
}

void WriteEventProgress(PacketWriter& out, const ChallengeStanding& it) {
  out.Write(it.offer.eventID, it.offer.teamUID, it.mine.wins, it.mine.isRewarded, kNoClearData);
}

/// Writes a computer's card, which has its player id in place of a unique id.
void WriteCard(PacketWriter& out, const MatchPlayer& it) {
  out.Write(it.playerID, it.playerID, it.enchant, it.playStyle, it.rank, it.skillUID);
  out.WriteBytes(it.addedStats);
  for (int itemID : it.equipment) out.Write(itemID);
  out.Write(it.isAwakened, it.potentialGrade, it.isStatTransfer, Zeros(2 * kStatCount));
}

void WriteStaffCard(PacketWriter& out, const StaffCard& it) {
  out.Write(it.staffID, it.uniqueID, Zeros(1), it.playStyle);
}

void WriteSlots(PacketWriter& out, const MatchTeam& team) {
  std::vector<std::tuple<int, uint8_t, uint8_t, bool>> slots;
  for (const MatchPlayer& it : team.players) {
    if (it.isPitcher()) {
      slots.emplace_back(it.playerID, it.pitcherPosition, it.pitcherSlot, true);
    } else {
      slots.emplace_back(it.playerID, it.batterPosition, it.batterSlot, true);
    }
  }
  const SeasonTeamLineupData& withoutDH = ChallengeLineup(team.teamID, false);
  for (int slot = 0; slot < Match::kBattingOrderLength; ++slot)
    slots.emplace_back(withoutDH.startingBatterLineUp[slot], withoutDH.startingBatterPosition[slot], slot, false);
  for (int slot = Match::kBattingOrderLength; int playerID : withoutDH.subBatter)
    slots.emplace_back(playerID, ToInt(PlayerPosition::Max), slot++, false);
  out.WriteCount<uint8_t>(slots.size());
  for (auto [id, position, slot, isWithDH] : slots) out.Write(id, position, slot, isWithDH);
}

/// Finds the won challenge for which the user claims the reward. The claim for an event's challenge names no week. So
/// last week is searched, too, because the user may still see its list.
std::optional<ChallengeOffer> FindCleared(Session& session, bool isEvent, int season, int teamUID, int gameIndex) {
  for (int week : isEvent ? std::vector{WeekNo(), WeekNo() - 1} : std::vector{season}) {
    auto offer = ChallengeOffer::Find(week, isEvent, teamUID, gameIndex);
    if (offer && ChallengeStanding(session.peers(), session.user(), *offer).isCleared()) return offer;
  }
  return {};
}

}  // namespace

ANSWER(PROTOCOL_TYPE::R_CHALLENGE_LIST) {
  SettleChallenges(session.peers(), session.user());
  auto all = ChallengesOf(session.peers(), session.user());
  auto events = Those(all, [](const ChallengeStanding& it) { return it.offer.isEvent(); });
  auto weekly =
      Those(all, [](const ChallengeStanding& it) { return !it.offer.isEvent() && it.offer.week == WeekNo(); });
  auto previous = Those(all, [](const ChallengeStanding& it) { return it.offer.week < WeekNo(); });
  auto writeWeekly = [&](PacketWriter& out, const ChallengeStanding& it) {
    const ChallengeOffer& offer = it.offer;
    out.Write(offer.rankType, uint8_t(offer.kind), offer.rank, offer.teamUID, offer.gameIndex,
              offer.Owner(session.peers()).teamName, it.plays, it.wins, offer.winsNeeded, kNoDate, kNoDate);
  };
  session.Reply(kOK, WeekNo(), ChallengeOffer::kTerm, ChallengeOffer::kTerm, Counted<uint8_t>(weekly, writeWeekly),
                Counted<uint8_t>(events, WriteEvent), Counted<uint8_t>(weekly, WriteWeeklyProgress),
                Counted<uint8_t>(events, WriteEventProgress), Counted<uint8_t>(previous, writeWeekly),
                Counted<uint8_t>(previous, WriteWeeklyProgress));
}

ANSWER(PROTOCOL_TYPE::R_CHALLENGE_LINEUP) {
  bool isEvent = in.ReadBoolean();
  int teamUID = in.ReadInt32(), gameIndex = in.ReadInt32();
  auto offer = ChallengeOffer::Find(WeekNo(), isEvent, teamUID, gameIndex);
  if (!offer) offer = ChallengeOffer::Find(WeekNo() - 1, isEvent, teamUID, gameIndex);
  if (!offer) return session.Reply(kRefused);

  const User& owner = offer->Owner(session.peers());
  MatchTeam team = offer->Team();
  session.Reply([&](PacketWriter& out) {
    // The client remembers teams by their users' keys. The owner also has a team outside the challenge, so this one
    // gets another key.
    out.Write(kOK, owner.userKey * 10, teamUID, owner.teamName, owner.nation, Zeros(1));
    team.WriteUniform(out);
    team.WriteBadges(out);
    team.WriteBadgeBonus(out);
    out.Write(Counted<uint8_t>(team.players, WriteCard), Counted<uint8_t>(team.staff, WriteStaffCard));
    team.WriteStaffStats(out);
    out.Write(/*user-created players*/ Zeros(2));
    WriteSlots(out, team);
  });
}

ANSWER(PROTOCOL_TYPE::R_CHALLENGE_REWARD) {
  using enum Net::GProtocol::ChallengeRewardRefusal;
  bool isEvent = in.ReadBoolean();
  int season = in.ReadInt32(), teamUID = in.ReadInt32(), gameIndex = in.ReadInt32();
  User& user = session.user();
  auto offer = FindCleared(session, isEvent, season, teamUID, gameIndex);
  if (!offer) return session.Reply(NotCleared);
  if (std::exchange(user.Of<Challenges>().Edit(*offer).isRewarded, true)) return session.Reply(AlreadyReceived);
  for (const ItemUnit& reward : offer->rewards) user.GiveUntold(reward.itemID, reward.itemCount);
  session.Reply(kOK);
}
