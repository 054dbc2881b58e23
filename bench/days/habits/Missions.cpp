#include "standin/missions/Missions.h"

#include "bench/days/Fan.h"
#include "bench/days/Habit.h"
#include "social/missions/MissionMessages.h"
#include "social/missions/achievements/AchievementMessages.h"
#include "social/missions/daily/DailyMissionMessages.h"
#include "social/missions/tables/MissionAchievementTBL.h"
#include "social/missions/tables/MissionDailyTBL.h"
#include "standin/days/Days.h"
#include "standin/missions/Programme.h"
#include "user/UserBase.h"

using namespace Net::GProtocol;

namespace {

void ClaimAchievements(Fan& fan) {
  StandIn::User& user = fan.peers.user;
  for (const MissionAchievementData& row : MissionAchievementTBL::Rows()) {
    while (user.Of<StandIn::Achievements>().levels[row.UID] < StandIn::LevelOf(user, row)) {
      Fan::Must(OnSend_R_ACHIEVEMENT_REWARD({{row.UID, uint8_t(user.Of<StandIn::Achievements>().levels[row.UID])}}));
      PacketRead in = fan.Await(PROTOCOL_TYPE::A_ACHIEVEMENT_REWARD);
      std::vector<AchievementLevel> paid;
      Fan::Must(OnRecv_A_ACHIEVEMENT_REWARD(in, paid));
    }
  }
}

/// Claims the rewards of the missions that lead a new user through their first week.
void ClaimProgramme(Fan& fan) {
  StandIn::User& user = fan.peers.user;
  for (const MissionNewPlayerData* step; (step = StandIn::StepOf(user)) && StandIn::HasProgramme(user);) {
    if (StandIn::StepCount(user) < step->nMission_Condition) return;
    UserBase::Inst().newDailyData.mission_Current = step->nMission_Stage;
    Fan::Must(OnSend_R_COMEBACK_MISSION_REWARD());
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_COMEBACKMISSION_REWARD);
    int item, count;
    uint8_t isCard;
    Fan::Must(OnRecv_A_COMEBACK_MISSION_REWARD(in, item, count, isCard));
  }
}

void ClaimMissions(Fan& fan) {
  std::vector<int> done, paid;
  for (const MissionDailyTBLData& mission : MissionDailyTBL::Rows()) {
    if (StandIn::IsClaimable(fan.peers.user, mission)) done.push_back(mission.nUID);
  }
  if (!done.empty()) {
    Fan::Must(OnSend_R_DAILY_MISSION_REWARD(done));
    PacketRead in = fan.Await(PROTOCOL_TYPE::A_DAILY_MISSION_REWARD);
    Fan::Must(OnRecv_A_DAILY_MISSION_REWARD(in, paid));
  }
  // The server refuses this while missions are left.
  Fan::Must(OnSend_R_DAILY_MISSION_EVENT_REWARD());
  PacketRead in = fan.Await(PROTOCOL_TYPE::A_DAILY_MISSION_EVENT_REWARD);
  ItemUnit bonus;
  OnRecv_A_DAILY_MISSION_EVENT_REWARD(in, bonus);
  ClaimAchievements(fan);
  ClaimProgramme(fan);
}

const Habit kMissions(Habit::Claim, &ClaimMissions);

}  // namespace
