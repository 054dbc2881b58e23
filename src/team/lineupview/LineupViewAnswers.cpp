/*
 * Shows another user's lineup when the server's answer arrives; a refused answer, or a box that
 * does not open, shows nothing.
 */
#include "net/SceneAnswer.h"
#include "team/lineupview/UserLineupViewBoxUI.h"
#include "team/roster/UserLineupMessages.h"
#include "user/UserTeamInfo.h"

using namespace Net;

ANSWER_ANYWHERE(A_USER_LINEUP) {
  Ptr<UserTeamInfo> team;
  if (!GProtocol::OnRecv_A_USER_LINEUP(in, team).isOK()) return;
  if (auto box = UserLineupViewBoxUI::Open()) {
    box->ApplyLineup(1, team->rosterInfo, team->vsRankInfo);
    box->SetActiveByFriendButton();
  }
}
