/*
 * Routes the messages that a login loads to their readers in `GProtocol`, whatever scene is
 * showing, and handles a logout that the server announces. It also holds the common way to change
 * the user's balances, which writes the new totals to `UserBase` first and then redraws the top
 * bar from them.
 */
#include "shell/global/DataGlobalProtocol.h"

#include "app/frame/AppScene.h"
#include "net/Request.h"
#include "net/SceneAnswer.h"
#include "shell/AppMaster.h"
#include "shell/login/AccountMessages.h"
#include "shell/login/LoadMessages.h"
#include "ui/bars/MainTopUI.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/UserBase.h"

using namespace Net;

// What the login loads.
ANSWER_ANYWHERE(E_LOAD_GAMEINFO) { GProtocol::OnRecv_E_LOAD_GAMEINFO(in); }
ANSWER_ANYWHERE(E_LOAD_CARDINFO) { GProtocol::OnRecv_E_LOAD_CARDINFO(in); }
ANSWER_ANYWHERE(E_LOAD_CARDINFO_EX) { GProtocol::OnRecv_E_LOAD_CARDINFO_EX(in); }
ANSWER_ANYWHERE(E_LOAD_ITEMINFO) { GProtocol::OnRecv_E_LOAD_ITEMINFO(in); }
ANSWER_ANYWHERE(E_LOAD_CLUBINFO) { GProtocol::OnRecv_E_LOAD_CLUBINFO(in); }
ANSWER_ANYWHERE(E_LOAD_MYPLAYERINFO) { GProtocol::OnRecv_E_LOAD_MYPLAYERINFO(in); }

ANSWER_ANYWHERE(E_USER_LOGOUT) {
  constexpr int kSignedOut = 900926;
  int reason = GProtocol::OnRecv_E_USER_LOGOUT(in).server();
  // Reasons up to 4 have texts in a row, so 0 shows 900924 and 4 shows 900928; a higher one such
  // as 7 falls back to 900926. Closing the box restarts the app for reason 0 and quits it for the
  // others.
  MessageBoxUI::Open({.notiType = NotiType::Alert,
                      .msg = StringId{reason <= 4 ? 900924 + reason : kSignedOut},
                      .onMsg = reason == 0 ? &AppMaster::OnForceRestart : &AppMaster::OnForceQuit});
  AppScene::ForceLoad(SceneType::BreakScene);
}

void DataGlobalProtocol::RefreshMoney(int64_t nRemainCash, int64_t nRemainPoint, int64_t nRemainMileage,
                                      int nRemainTrainingPoint) {
  UserBase& user = UserBase::Inst();
  user.InitPrevExchange();
  // Zero is a real total here, so a balance can be emptied: (0, -1, 250, -1) sets cash to 0 and
  // mileage to 250, and leaves the other two alone.
  if (nRemainCash >= 0) user.Cash_Change(nRemainCash);
  if (nRemainPoint >= 0) user.Point_Change(nRemainPoint);
  if (nRemainMileage >= 0) user.Mileage_Change(nRemainMileage);
  if (nRemainTrainingPoint >= 0) user.TrainingPoint_Change(nRemainTrainingPoint);
  MainTopUI::RefreshMyMoney();
  MainTopUI::RefreshRecruitTicket();
  MainTopUI::RefreshPotentialItem();
}

bool DataGlobalProtocol::OnSend_R_GET_TEAMNAME_BY_PID(const std::string& pid) {
  return Request(PROTOCOL_TYPE::R_GET_TEAMNAME_BY_PID, pid).isOK();
}
