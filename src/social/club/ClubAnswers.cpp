#include "app/text/TextUtility.h"
#include "net/GlobalProtocol.h"
#include "net/NetworkManager.h"
#include "net/SceneAnswer.h"
#include "social/club/ClubConnection.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubMessages.h"
#include "social/club/ClubNoticeManager.h"
#include "social/club/members/MemberMessages.h"
#include "ui/bars/MainBottomUI.h"
#include "ui/screens/RefreshUI.h"
#include "user/notices/NoticeUtility.h"

using namespace Net;

/// Shows on any open page whether the user has a club, and their rank in it.
static void ShowMembership() {
  MainBottomUI::RefreshClubInfo();
  RefreshUI::Action(RefreshType::Club_Join);
  RefreshUI::Action(RefreshType::Club_WarEvent);
}

ANSWER_ANYWHERE(E_CLUB_JOIN_FINISH) {
  int clubKey;
  if (!GProtocol::HasJoinedClub(GProtocol::OnRecv_E_CLUB_JOIN_FINISH(in, clubKey))) return;
  ShowMembership();
  GProtocol::OnSend_R_CLUB_CONNECT();
}

ANSWER_ANYWHERE(A_CLUB_CONNECT) {
  constexpr StringId kWelcome{971028};
  if (!GProtocol::OnRecv_A_CLUB_CONNECT(in).isOK()) return;
  Club::EnterServer();
  NetworkManager::Inst().CallBackRecvCx(&GlobalProtocol::OnRecvMessageCX);
  ClubNoticeManager::Inst().Add(Manage::Utility::GetString(kWelcome));
}

ANSWER_ANYWHERE(E_CLUB_EXPELLED) {
  GProtocol::OnRecv_E_CLUB_EXPELLED(in);
  ShowMembership();
}

ANSWER_ANYWHERE(A_CLUB_MEMBER_SYNC) {
  if (GProtocol::OnRecv_A_CLUB_MEMBER_SYNC(in).isOK()) ShowMembership();
}

ANSWER_ANYWHERE(PROTOCOL_TYPE_CX::A_CLUB_USERJOIN) { GProtocol::OnRecv_A_CLUB_USERJOIN(in); }
ANSWER_ANYWHERE(PROTOCOL_TYPE_CX::E_CLUB_LEVEL_UP) { GProtocol::OnRecv_E_CLUB_LEVEL_UP(in); }
ANSWER_ANYWHERE(PROTOCOL_TYPE_CX::E_CLUB_BUFF_CHANGE) { GProtocol::OnRecv_E_CLUB_BUFF_CHANGE(in); }

ANSWER_ANYWHERE(PROTOCOL_TYPE_CX::E_CLUB_REDBEAN_UPDATE) {
  // A kind of mark that this version does not know does no harm, because nothing shows it.
  auto type = ClubNoticeType(in.ReadByte());
  Manage::Utility::SetNoticeMarkData(type, in.ReadInt16());
}
