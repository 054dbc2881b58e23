#include "user/daily/NewDailyData.h"

#include "ui/notice/NoticeMarkManager.h"
#include "user/UserBase.h"
#include "user/daily/MissionNewPlayerTBL.h"
#include "user/daily/NewDailyGiftTBL.h"

void NewDailyData::Apply(uint8_t btCase, uint8_t btLoginCnt, int remainTime, uint8_t nAttend_RecvCount,
                         int nMission_ClearCount, uint8_t nMission_RecvCount, uint8_t nMission_Current,
                         bool bRecvDailyGift, uint8_t btTerm) {
  Apply(btCase, remainTime, nAttend_RecvCount, nMission_ClearCount, nMission_RecvCount, nMission_Current, btTerm);
  loginCnt = btLoginCnt;
  isRecvDailyGift = bRecvDailyGift;
}

void NewDailyData::Apply(uint8_t btCase, int remainTime, uint8_t nAttend_RecvCount, int nMission_ClearCount,
                         uint8_t nMission_RecvCount, uint8_t nMission_Current, uint8_t Term) {
  userCase = btCase;
  term = Term;
  attend_RecvCount = nAttend_RecvCount;
  expireTimer.Active(remainTime);
  RefreshMission(nMission_Current, nMission_ClearCount, nMission_RecvCount);
}

void NewDailyData::RefreshMission(uint8_t nMission_Current, int nMission_ClearCount, uint8_t nMission_RecvCount) {
  mission_Current = nMission_Current;
  mission_ClearCount = nMission_ClearCount;
  mission_RecvCount = nMission_RecvCount;
}

int NewDailyData::missionMaxCnt() const {
  return MissionNewPlayerTBL::GetCount(userCase, UserBase::Inst().TeamNo(), term);
}

const MissionNewPlayerData* NewDailyData::currentMission() const {
  int stage = std::min<int>(mission_Current, missionMaxCnt());
  return MissionNewPlayerTBL::GetData(userCase, UserBase::Inst().TeamNo(), stage, term);
}

int NewDailyData::giftMaxCnt() const { return Count(NewDailyGiftTBL::GetListData(term, userCase)); }

bool NewDailyData::CheckNewDailyPopup() const {
  return hasProgramme() && !isComebackBenefitEnd() && !isRecvDailyGift &&
         NoticeMarkManager::Inst().GetActiveNoticeState(NoticeType::NewDailyAttend);
}
