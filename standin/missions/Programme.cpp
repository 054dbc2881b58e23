#include "standin/missions/Programme.h"

#include "social/missions/MissionRefusals.h"
#include "standin/Answer.h"
#include "standin/cards/Cards.h"
#include "standin/days/Days.h"
#include "standin/deeds/MissionNotices.h"
#include "standin/keeping/KeptAsJson.h"
#include "standin/mail/Mails.h"
#include "standin/mail/Paid.h"
#include "standin/missions/Missions.h"

USER_KEEPS(Programme)

namespace StandIn {
namespace {

int CountOf(const User& user, const MissionNewPlayerData& mission) {
  return user.Of<Deeds>().Since(user.Of<Programme>().start, Deed(mission.nMission_Type));
}

/// Returns whether the user has done what this step asks for.
bool IsDone(const User& user, const MissionNewPlayerData* step) {
  return step && CountOf(user, *step) >= step->nMission_Condition;
}

bool IsCard(const MissionNewPlayerData& mission) {
  return mission.nReward_Type == MissionNewPlayerData::RewardItemType::PlayerCard;
}

void MailReward(User& user, const MissionNewPlayerData& mission) {
  IsCard(mission) ? SendMail(user, Card::New(mission.nReward_Item), MailKind::Mission)
                  : SendMail(user, ItemUnit{mission.nReward_Item, mission.nReward_Count}, MailKind::Mission);
}

}  // namespace

const MissionNewPlayerData* StepOf(const User& user) {
  return MissionNewPlayerTBL::GetData(user.Of<Days>().userCase, user.teamNo, user.Of<Programme>().step(),
                                      Programme::kTerm);
}

int StepCount(const User& user) {
  const MissionNewPlayerData* mission = StepOf(user);
  return mission ? std::min(CountOf(user, *mission), mission->nMission_Condition) : 0;
}

bool HasStepReward(User& user) { return HasProgramme(user) && IsDone(user, StepOf(user)); }

void MailStepRewards(User& user) {
  for (const MissionNewPlayerData* step; IsDone(user, step = StepOf(user)); ++user.Of<Programme>().rewarded)
    MailReward(user, *step);
}

}  // namespace StandIn

using namespace StandIn;

ANSWER(PROTOCOL_TYPE::R_COMEBACKMISSION_REWARD) {
  using enum Net::GProtocol::ClaimRefusal;
  User& user = session.user();
  Programme& programme = user.Of<Programme>();
  int step = in.ReadByte();
  if (step < programme.step()) return session.Reply(ReceivedBefore);
  if (step != programme.step() || !HasStepReward(user)) return session.Reply(NotCompleted);
  const MissionNewPlayerData* mission = StepOf(user);
  IsCard(*mission) ? MailReward(user, *mission)
                   : Pay(user, {{mission->nReward_Item, mission->nReward_Count}}, MailKind::Mission);
  ++programme.rewarded;
  session.Reply(kOK, mission->nReward_Item, mission->nReward_Count, Balances(user), uint8_t(programme.step()),
                StepCount(user), uint8_t(programme.rewarded), IsCard(*mission));
  // The client has removed the mark on the missions' button, although the user may already have completed the next
  // step.
  SendMissionMarks(session);
}

ON_DEEDS(notices) {
  User& user = notices.user();
  const MissionNewPlayerData* mission = HasProgramme(user) ? StepOf(user) : nullptr;
  if (!mission) return;
  Deed deed{mission->nMission_Type};
  if (!notices.HasReached(deed, CountOf(user, *mission), mission->nMission_Condition)) return;
  // The client adds this number to the count that it knows. That count may be too low, so the whole goal is sent.
  notices.Send(PROTOCOL_TYPE::E_COMBACKMISSION_CHECK, mission->nMission_Condition);
}
