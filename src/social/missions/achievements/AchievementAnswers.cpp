#include "gamelog/LogSystem.h"
#include "net/SceneAnswer.h"
#include "platform/social/Social.h"
#include "social/missions/MissionMessages.h"
#include "social/missions/tables/MissionGoogleAchTBL.h"
#include "user/UserBase.h"

using namespace Net;

ANSWER_ANYWHERE(E_GOOGLE_ACHIEVEMENT) {
  Net::AchievementCheckInfo info;
  in.Into(info.uID, info.count);
  const MissionGoogleAchData* row = MissionGoogleAchTBL::GetData(info.uID);
  if (!row) return;
  // Each step of an achievement of the game unlocks one achievement in the device's games service. Steps that were
  // reached earlier are reported again, in case their report has failed.
  for (size_t step = 0; step < row->code.size(); ++step) {
    if (info.count >= row->count[step]) Brackwood::Social::Social::Inst().ReportProgress(row->code[step], 100, {});
  }
}

ANSWER_ANYWHERE(E_ACHIEVEMENT_CHECK) {
  AchievementCheckInfo info;
  GProtocol::OnRecv_E_ACHIEVEMENT_CHECK(in, info);
  UserBase::Inst().InitPrevExchange();
  Log::LogSystem::OnSend_MissionComplete_Log(info.uID, info.level);
}
