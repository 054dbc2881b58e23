/*
 * Reacts to the server's challenge messages: GProtocol reads each answer, and the code here then
 * refreshes the current page, changes the page, or opens a popup or message. Ids without a case of
 * their own are offered to ChallengeMatchProtocol, and go to the base class if that declines them.
 */
#include "modes/challenge/scene/ChallengeSceneProtocol.h"

#include "app/text/TextUtility.h"
#include "modes/challenge/ChallengeManager.h"
#include "modes/challenge/ChallengeTexts.h"
#include "modes/challenge/list/ChallengeLineupViewBoxUI.h"
#include "modes/challenge/list/ChallengeMatchPlaySelectPopupUI.h"
#include "modes/challenge/list/ChallengeWeeklyChoicePopupUI.h"
#include "modes/challenge/messages/ChallengeMatchProtocol.h"
#include "modes/challenge/messages/ChallengeMessages.h"
#include "modes/challenge/scene/ChallengeScene.h"
#include "ui/boxes/MessageBoxUI.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserTeamInfo.h"

using namespace Net;

namespace {

constexpr StringId kAlreadyReceived{943045}, kRewardReceived{943046}, kCannotStart{943050};
/// By the server's code, from 1.
constexpr StringId kReasonsNotToStart[] = {{943032}, {943033}, {943034}, {943035}};

void OnRecv_A_CHALLENGE_LINEUP(PacketRead& in) {
  Ptr<UserTeamInfo> team;
  if (GProtocol::OnRecv_A_CHALLENGE_LINEUP(in, team).isOK()) ChallengeLineupViewBoxUI::Open(team->rosterInfo);
}

void OnRecv_A_CHALLENGE_REWARD(PacketRead& in) {
  Result result = GProtocol::OnRecv_A_CHALLENGE_REWARD(in);
  // Code 1 has its own text and is not logged as an error. The popup stays open and the list is
  // not requested again.
  if (result.server() == 1) return MessageUI::Active(kAlreadyReceived);
  if (!result.isOK()) return Log::Error("[INGAME] OnRecv_A_CHALLENGE_REWARD :: ReturnNo = {0}", result.ToString());
  MessageUI::Active(kRewardReceived);
  ChallengeMatchPlaySelectPopupUI::Close();
  // The answer to this request ends in RefreshList, so the page shows the list as it is after the
  // reward.
  GProtocol::OnSend_R_CHALLENGE_LIST();
}

}  // namespace

void ChallengeSceneProtocol::OnRecvMessage(PROTOCOL_TYPE id, PacketRead& in) {
  using enum PROTOCOL_TYPE;
  switch (id) {
    case A_CHALLENGE_LIST:
      return OnRecv_A_CHALLENGE_LIST(in);
    case A_CHALLENGE_LINEUP:
      return OnRecv_A_CHALLENGE_LINEUP(in);
    case A_CHALLENGE_MATCHSTART:
      return OnRecv_A_CHALLENGE_MATCHSTART(in);
    case A_CHALLENGE_REWARD:
      return OnRecv_A_CHALLENGE_REWARD(in);
    case A_CHALLENGE_MATCHEND:
      // It was slower than the way out of the match.
      ChallengeMatchProtocol::OnRecvMessage(id, in);
      // Comes after the handler, so that the result page is entered once the message has been
      // processed.
      return void(scene->sceneMgr.Change(ChallengeSubScene::Type::MatchResult));
    default:
      if (!ChallengeMatchProtocol::OnRecvMessage(id, in)) SceneProtocol::OnRecvMessage(id, in);
  }
}

void ChallengeSceneProtocol::OnRecv_A_CHALLENGE_LIST(PacketRead& in) {
  if (Result result = GProtocol::OnRecv_A_CHALLENGE_LIST(in); !result.isOK())
    return Log::Error("[Challenge] OnRecv_A_CHALLENGE_LIST :: ReturnNo = {0}", result.ToString());
  scene->RefreshList();
  // Reads and clears the flag in one step, so the popup opens for one list answer and not again at
  // each later refresh. A failed answer returns above and leaves the flag set for the next one.
  if (std::exchange(ChallengeManager::Inst().isActivePopup, false)) ChallengeWeeklyChoicePopupUI::Open();
}

void ChallengeSceneProtocol::OnRecv_A_CHALLENGE_MATCHSTART(PacketRead& in) {
  Result result = GProtocol::OnRecv_A_CHALLENGE_MATCHSTART(in);
  if (result.isOK()) return void(scene->sceneMgr.Change(ChallengeSubScene::Type::MatchStart));
  // Server codes start at 1 and the array at 0: code 3 gives index 2, which is text 943034. A code
  // outside 1 to 4 has no text here and goes on to the log and the message box, which shows the
  // result itself.
  if (int reason = result.server() - 1; HasIndex(kReasonsNotToStart, reason))
    return MessageUI::Active(kReasonsNotToStart[reason]);
  Log::Error("[Challenge] OnRecv_A_CHALLENGE_MATCHSTART :: ReturnNo = {0}", result.ToString());
  MessageBoxUI::Open({.notiType = NotiType::Alert,
                      .title = Challenge::kTitle,
                      .msg = Manage::Utility::GetStringFormat(kCannotStart, result.ToString())});
}
