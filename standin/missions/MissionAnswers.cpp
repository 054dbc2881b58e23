// The mission lobby, the daily missions and the achievements.

#include "social/missions/MissionRefusals.h"
#include "social/missions/tables/MissionAchievementTBL.h"
#include "social/missions/tables/MissionDailyTBL.h"
#include "standin/Answer.h"
#include "standin/collection/Book.h"
#include "standin/deeds/Deeds.h"
#include "standin/mail/Mails.h"
#include "standin/mail/Paid.h"
#include "standin/missions/Missions.h"

using namespace StandIn;

namespace {

using Net::GProtocol::ClaimRefusal;

constexpr int kBonusGoal = DailyMissions::kBonusGoal;
constexpr ItemUnit kBonus = DailyMissions::kBonus;

int BonusCount(const User& user) { return std::min(user.Of<Deeds>().Today(Deed::MissionReward), kBonusGoal); }

}  // namespace

ANSWER(PROTOCOL_TYPE::R_MISSION_LOBBY_INFO) {
  User& user = session.user();
  int levels = 0;
  for (const auto& [id, level] : user.Of<Achievements>().levels) levels += level;
  session.Reply(int16_t(TodaysMissions(user).rewarded.size()), int16_t(levels),
                int16_t(user.Of<Book>().rewarded.size()));
}

ANSWER(PROTOCOL_TYPE::R_DAILY_MISSION_INFO) {
  User& user = session.user();
  const DailyMissions& today = TodaysMissions(user);
  session.Reply(uint8_t{0},
                Counted<uint8_t>(MissionDailyTBL::Rows(),
                                 [&](PacketWriter& out, const auto& mission) {
                                   out.Write(mission.nUID, uint8_t(CountOf(user, mission)),
                                             today.rewarded.contains(mission.nUID));
                                 }),
                !today.hasBonus, uint8_t(kBonusGoal), uint8_t(BonusCount(user)), kBonus.itemID, int(kBonus.itemCount));
}

ANSWER(PROTOCOL_TYPE::R_DAILY_MISSION_REWARD) {
  User& user = session.user();
  DailyMissions& today = TodaysMissions(user);
  std::vector<int> ids = in.ReadIDs(), paid;
  std::vector<ItemUnit> rewards;
  bool hadOne = std::ranges::any_of(ids, [&](int id) { return today.rewarded.contains(id); });
  for (int id : ids) {
    const MissionDailyTBLData* mission = MissionDailyTBL::GetData(id);
    if (!mission || !IsClaimable(user, *mission)) continue;
    today.rewarded.insert(id);
    paid.push_back(id);
    rewards.push_back({mission->nReward_Item, mission->nReward_Count});
  }
  if (paid.empty()) return session.Reply(hadOne ? ClaimRefusal::ReceivedBefore : ClaimRefusal::NotCompleted);
  Did(user, Deed::MissionReward, Count(paid));
  Pay(session, rewards, MailKind::Mission);
  session.Reply(kOK, Counted<uint8_t>(paid), Units(rewards), !today.hasBonus, uint8_t(BonusCount(user)),
                Balances(user));
}

ANSWER(PROTOCOL_TYPE::R_DAILY_MISSION_EVENT_REWARD) {
  User& user = session.user();
  DailyMissions& today = TodaysMissions(user);
  if (today.hasBonus) return session.Reply(ClaimRefusal::ReceivedBefore);
  if (BonusCount(user) < kBonusGoal) return session.Reply(ClaimRefusal::NotCompleted);
  today.hasBonus = true;
  Pay(session, {kBonus}, MailKind::Mission);
  session.Reply(kOK, kBonus.itemID, int(kBonus.itemCount), Balances(user));
}

ANSWER(PROTOCOL_TYPE::R_ACHIEVEMENT_INFO) {
  User& user = session.user();
  session.Reply(Counted<uint8_t>(MissionAchievementTBL::Rows(), [&](PacketWriter& out, const auto& achievement) {
    out.Write(achievement.UID, CountOf(user, achievement), uint8_t(user.Of<Achievements>().levels[achievement.UID]));
  }));
}

ANSWER(PROTOCOL_TYPE::R_ACHIEVEMENT_REWARD) {
  User& user = session.user();
  auto claims = in.ReadList([&] { return std::pair{in.ReadInt32(), in.ReadByte()}; });
  std::vector<std::pair<int, uint8_t>> paid;
  std::vector<ItemUnit> rewards;
  bool hadOne = false;
  for (auto [id, level] : claims) {
    const MissionAchievementData* achievement = MissionAchievementTBL::Find(id);
    if (!achievement) continue;
    int& rewarded = user.Of<Achievements>().levels[id];
    hadOne = hadOne || level < rewarded;
    // The levels of an achievement can only be claimed in order.
    if (level != rewarded || level >= LevelOf(user, *achievement)) continue;
    ++rewarded;
    paid.emplace_back(id, level);
    rewards.push_back({achievement->nReward_Item[level], achievement->nReward_Count[level]});
  }
  if (paid.empty()) return session.Reply(hadOne ? ClaimRefusal::ReceivedBefore : ClaimRefusal::NotCompleted);
  Pay(session, rewards, MailKind::Mission);
  session.Reply(kOK,
                Counted<uint8_t>(paid, [](PacketWriter& out, auto entry) { out.Write(entry.first, entry.second); }),
                Units(rewards), Balances(user));
  SendMissionMarks(session);
}
