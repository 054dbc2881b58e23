#include "modes/versus/lobby/VersusLineupViewBoxUI.h"
#include "modes/versus/rivals/UserLineupViewBoxUI.h"
#include "net/Refuse.h"
#include "net/SceneAnswer.h"
#include "team/roster/UserLineupMessages.h"
#include "team/users/UserTeamInfo.h"
#include "team/users/UserVsRankInfo.h"
#include "user/UserBase.h"

using namespace Net;

ANSWER_ANYWHERE(A_USER_LINEUP) {
  Ptr<UserTeamInfo> team;
  if (Result result = GProtocol::OnRecv_A_USER_LINEUP(in, team); !result.isOK()) return Refuse(result);
  bool isOwn = team->userIndex() == UserBase::Inst().nUserKey();
  if (isOwn && VersusLineupViewBoxUI::Refresh(team->vsRankInfo.get())) return;
  if (auto box = UserLineupViewBoxUI::Open()) {
    box->ApplyLineup(1, team->rosterInfo, team->vsRankInfo);
    box->SetActiveByFriendButton();
  }
}
