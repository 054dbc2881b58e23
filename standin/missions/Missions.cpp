#include "standin/missions/Missions.h"

#include "social/missions/tables/MissionAchievementTBL.h"
#include "social/missions/tables/MissionDailyTBL.h"
#include "social/missions/tables/MissionGoogleAchTBL.h"
#include "standin/deeds/MissionNotices.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/mail/Mails.h"
#include "standin/menu/Marks.h"
#include "standin/missions/Programme.h"
#include "standin/modes/Week.h"
#include "ui/notice/NoticeMarkManager.h"

USER_KEEPS(DailyMissions)
USER_KEEPS(Achievements)

namespace StandIn {

static void MailRest(User& user, const DailyMissions& past) {
  if (past.dayNo == 0) return;
  auto hasDone = [&](Deed deed, int times) { return user.Of<Deeds>().On(past.dayNo, deed) >= times; };
  for (const MissionDailyTBLData& mission : MissionDailyTBL::Rows()) {
    if (!past.rewarded.contains(mission.nUID) && hasDone(Deed(mission.nMission_Type), mission.nMission_Condition))
      SendMail(user, ItemUnit{mission.nReward_Item, mission.nReward_Count}, MailKind::Mission);
  }
  if (!past.hasBonus && hasDone(Deed::MissionReward, DailyMissions::kBonusGoal))
    SendMail(user, DailyMissions::kBonus, MailKind::Mission);
}

DailyMissions& TodaysMissions(User& user) {
  DailyMissions& missions = user.Of<DailyMissions>();
  if (missions.dayNo != DayNo()) MailRest(user, std::exchange(missions, {.dayNo = DayNo()}));
  return missions;
}

int CountOf(User& user, const MissionDailyTBLData& mission) {
  return std::min(user.Of<Deeds>().Today(Deed(mission.nMission_Type)), mission.nMission_Condition);
}

bool IsClaimable(User& user, const MissionDailyTBLData& mission) {
  return !TodaysMissions(user).rewarded.contains(mission.nUID) && CountOf(user, mission) == mission.nMission_Condition;
}

int CountOf(const User& user, const MissionAchievementData& achievement) {
  return user.Of<Deeds>().InAll(Deed(achievement.nMission_Type));
}

int LevelOf(const User& user, const MissionAchievementData& achievement) {
  return std::ranges::upper_bound(achievement.nMission_Condition, CountOf(user, achievement)) -
         achievement.nMission_Condition.begin();
}

std::map<int, int> MissionMarks(User& user) {
  int daily = 0, levels = 0;
  for (const MissionDailyTBLData& mission : MissionDailyTBL::Rows()) daily += IsClaimable(user, mission);
  for (const MissionAchievementData& row : MissionAchievementTBL::Rows())
    levels += LevelOf(user, row) - user.Of<Achievements>().levels[row.UID];
  using enum NoticeType;
  return {{ToInt(DailyMission), daily},
          {ToInt(DailyMissionRecv), daily},
          {ToInt(AchievementRecv), levels},
          {ToInt(NewDailyMission), HasStepReward(user)}};
}

void SendMissionMarks(Session& session) { SendMarks(session, MissionMarks(session.user())); }

}  // namespace StandIn

ON_DEEDS(notices) {
  using namespace StandIn;
  User& user = notices.user();
  for (const MissionDailyTBLData& row : MissionDailyTBL::Rows()) {
    Deed deed{row.nMission_Type};
    if (notices.HasReached(deed, user.Of<Deeds>().Today(deed), row.nMission_Condition))
      notices.Send(PROTOCOL_TYPE::E_DAILY_MISSION_CHECK, row.nUID);
  }
  for (const MissionAchievementData& row : MissionAchievementTBL::Rows()) {
    Deed deed{row.nMission_Type};
    for (int level = 1; int goal : row.nMission_Condition) {
      if (notices.HasReached(deed, CountOf(user, row), goal))
        notices.Send(PROTOCOL_TYPE::E_ACHIEVEMENT_CHECK, row.UID, CountOf(user, row), uint8_t(level));
      ++level;
    }
    const MissionGoogleAchData* elsewhere = MissionGoogleAchTBL::Find(row.UID);
    if (elsewhere && std::ranges::any_of(elsewhere->count,
                                         [&](int goal) { return notices.HasReached(deed, CountOf(user, row), goal); }))
      notices.Send(PROTOCOL_TYPE::E_GOOGLE_ACHIEVEMENT, row.UID, CountOf(user, row));
  }
  SendMissionMarks(notices.session());
}
