#include "app/text/TextUtility.h"
#include "gamelog/LogSystem.h"
#include "net/SceneAnswer.h"
#include "social/club/progress/Mission.h"
#include "social/missions/MissionMessages.h"
#include "social/missions/tables/MissionClubDailyTBL.h"
#include "social/missions/tables/MissionDailyTBL.h"
#include "social/ticker/MissionNoticeManager.h"
#include "user/UserBase.h"
#include "user/daily/MissionNewPlayerTBL.h"

using namespace Net;

static void QueueNotice(MissionNoticeManager::Kind type, std::string text, bool isNotToast = false) {
  MissionNoticeManager::Inst().Add(type, {std::move(text), isNotToast});
}

ANSWER_ANYWHERE(E_COMBACKMISSION_CHECK) {
  int count = 0;
  GProtocol::OnRecv_E_COMEBACK_MISSION_CHECK(in, count);
  NewDailyData& programme = UserBase::Inst().newDailyData;
  programme.mission_ClearCount += count;
  if (const MissionNewPlayerData* row = programme.currentMission()) {
    QueueNotice(MissionNoticeManager::kProgramme,
                Manage::Utility::GetStringFormat(row->szMission_Text, row->nMission_Condition), row->isNotToast());
  }
}

ANSWER_ANYWHERE(E_DAILY_MISSION_CHECK) {
  int id = 0;
  if (!GProtocol::OnRecv_E_DAILY_MISSION_CHECK(in, id).isOK()) return;
  const auto* row = MissionDailyTBL::GetData(id);
  if (!row) return;
  UserBase::Inst().InitPrevExchange();
  Log::LogSystem::OnSend_MissionComplete_Log(id, 1);
  QueueNotice(MissionNoticeManager::kDaily, Manage::Utility::GetString(row->szMission_Name));
}

ANSWER_ANYWHERE(E_CLUB_MISSION_CHECK) {
  int id = 0;
  if (!GProtocol::OnRecv_E_CLUB_MISSION_CHECK(in, id).isOK()) return;
  Club::MissionData mission{.uID = id};
  if (mission.Setting()) QueueNotice(MissionNoticeManager::kClub, Manage::Utility::GetString(mission.data->name));
}

ANSWER_ANYWHERE(E_MISSION_CHECK_COMPLETE) { MissionNoticeManager::Inst().SetIsActiveNotice(true); }
