// What the user sees of the answers about finding and joining a club, on either side.

#include "app/text/TextUtility.h"
#include "gamelog/LogSystem.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubMessages.h"
#include "social/club/ClubRefusals.h"
#include "social/club/create/ClubDefineTBL.h"
#include "social/club/house/ClubMainScene.h"
#include "social/club/join/ClubEnterBoxUI.h"
#include "social/club/join/ClubJoinRecvBoxUI.h"
#include "social/club/join/ClubSearchScene.h"
#include "social/club/join/JoinMessages.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/scene/ClubScene.h"
#include "ui/boxes/MessageUI.h"
#include "user/UserBase.h"

namespace GProtocol = Net::GProtocol;

namespace {

constexpr StringId kWasWithdrawn{970163}, kNotNow{970164};

void ShowOwnList(const Ref<ClubScene>& scene, Net::Result result, Club::SearchInfo::Page page) {
  if (!result.isOK()) return Club::Refuse(result, {{1, Club::kHasAClub}});
  auto place = scene->Shown<ClubSearchScene>();
  if (!place) return;
  Club::Search().Take(std::move(page));
  // Invitations may be none; without a request that waits there is nothing to come back for.
  if (Club::Search().lstResult.empty() && Club::Search().searchState == Club::SearchInfo::SearchState::JoinSend)
    return Club::Search().OnSearch();
  place->Refresh();
}

void OnApplicants(const Ref<ClubScene>& scene, PacketRead& in) {
  GProtocol::JoinRecvPage page;
  Net::Result result = GProtocol::OnRecv_A_CLUB_JOIN_RECV_INFO(in, page);
  if (!result.isOK())
    return Club::Refuse(result, {{1, Club::kNotInAnyClub}, {2, Club::kNoRight}, {3, Club::kRankOutOfDate}});
  if (!scene->Shown<ClubMainScene>()) return;
  ClubJoinRecvBoxUI::Open(page.pageNO, page.isLast);
  ClubInterface::RefreshClubPoint();
}

/// Unless the officer himself was refused: then his list would be, too.
void ShowWhoWaits(Net::Result result, std::array<int, 3> refusesOfficer) {
  if (!Contains(refusesOfficer, int(result.server()))) ClubJoinRecvBoxUI::Refresh();
  ClubInterface::RefreshClubPoint();
}

void OnConfirmed(PacketRead& in) {
  constexpr StringId kWelcome{970198}, kJoinedAnother{970191}, kIsFull{970192}, kIsMember{970193};
  constexpr int kNoClub = 1, kNoRight = 4, kMemberAlready = 7, kOutOfDate = 8;
  int userKey;
  Net::Result result = GProtocol::OnRecv_A_CLUB_JOIN_RECV_CONFIRM(in, userKey);
  ShowWhoWaits(result, {kNoClub, kNoRight, kOutOfDate});
  if (result.isOK()) {
    Log::LogSystem::OnSend_ClubJoinExit_Log(ClubManager::Inst().clubBase().clubKey, userKey, "0");
    // It has his power, and whether he is there.
    ClubInterface::OnClubOnlineMember();
    return MessageUI::Active(kWelcome);
  }
  if (result.server() == kMemberAlready) ClubInterface::OnClubOnlineMember();
  Club::Refuse(result, {{kNoClub, Club::kNotInAnyClub},
                        {2, kWasWithdrawn},
                        {3, kNotNow},
                        {kNoRight, Club::kNoRight},
                        {5, kJoinedAnother},
                        {6, kIsFull},
                        {kMemberAlready, kIsMember},
                        {kOutOfDate, Club::kRankOutOfDate}});
}

void OnDenied(PacketRead& in) {
  constexpr int kNoClub = 1, kNoRight = 4, kOutOfDate = 5;
  Net::Result result = GProtocol::OnRecv_A_CLUB_JOIN_RECV_DENY(in);
  ShowWhoWaits(result, {kNoClub, kNoRight, kOutOfDate});
  if (result.isOK()) return;
  Club::Refuse(result, {{kNoClub, Club::kNotInAnyClub},
                        {2, kWasWithdrawn},
                        {3, kNotNow},
                        {kNoRight, Club::kNoRight},
                        {kOutOfDate, Club::kRankOutOfDate},
                        {6, Club::kHasAClub}});
}

}  // namespace

SCENE_ANSWER(ClubScene, A_CLUB_SEARCH) {
  constexpr StringId kNoneMatches{970003};
  Club::SearchInfo::Page page;
  Net::Result result = GProtocol::OnRecv_A_CLUB_SEARCH(in, page);
  if (!result.isOK()) return Club::Refuse(result);
  auto place = scene->Shown<ClubSearchScene>();
  if (!place) return;
  if (page.clubs.empty()) MessageUI::Active(kNoneMatches);
  page.clubs.empty() ? void(Club::Search().isLastPage = page.isLast) : Club::Search().Take(std::move(page));
  place->Refresh();
}

SCENE_ANSWER(ClubScene, E_CLUB_JOIN_FINISH) {
  constexpr StringId kHasAsked{970151}, kIsFull{970152}, kRequestSent{970153}, kJoinAfterLeaving{970154},
      kIntroductionTooLong{970155}, kNoSuchClub{970070}, kTooManyRequests{970178}, kTakesNobody{970161},
      kTeamNotReady{970263}, kCannotJoinNow{970264};
  constexpr int kWaits = 4;
  int clubKey = 0;
  Net::Result result = GProtocol::OnRecv_E_CLUB_JOIN_FINISH(in, clubKey);
  if (GProtocol::HasJoinedClub(result)) {
    if (result.isOK()) Log::LogSystem::OnSend_ClubJoinExit_Log(clubKey, UserBase::Inst().nUserKey(), "0");
    ClubManager::Inst().OnConnectStatus(ConnectState::Enter);
    return ClubInterface::OnConnectCServer();
  }
  ClubEnterBoxUI::Close();
  Club::Refuse(result, {{1, Club::kHasAClub},
                        {2, kHasAsked},
                        {3, kIsFull},
                        {kWaits, kRequestSent},
                        {5, kJoinAfterLeaving, static_cast<int>(ClubDefineTBL::GetData(ClubDefine::Reentrance_Time))},
                        {6, kIntroductionTooLong},
                        {7, kNoSuchClub},
                        {8, kTooManyRequests},
                        {9, kTakesNobody},
                        {11, kTeamNotReady},
                        {12, kCannotJoinNow}});
  auto place = scene->Shown<ClubSearchScene>();
  if (result.server() != kWaits || !place) return;
  Club::Search().OnWait(clubKey);
  place->Refresh();
}

SCENE_ANSWER(ClubScene, A_CLUB_JOIN_SEND_INFO) {
  Club::SearchInfo::Page page;
  Net::Result result = GProtocol::OnRecv_A_CLUB_JOIN_SEND_INFO(in, page);
  ShowOwnList(scene, result, std::move(page));
}

SCENE_ANSWER(ClubScene, A_CLUB_INVITE_RECV_INFO) {
  Club::SearchInfo::Page page;
  Net::Result result = GProtocol::OnRecv_A_CLUB_INVITE_RECV_INFO(in, page);
  ShowOwnList(scene, result, std::move(page));
}

SCENE_ANSWER(ClubScene, A_CLUB_JOIN_SEND_CANCEL) {
  constexpr StringId kIsAnswered{970199};
  constexpr int kAnsweredMeanwhile = 2;
  int clubKey;
  Net::Result result = GProtocol::OnRecv_A_CLUB_JOIN_SEND_CANCEL(in, clubKey);
  if (!result.isOK()) Club::Refuse(result, {{1, Club::kHasAClub}, {kAnsweredMeanwhile, kIsAnswered}});
  auto place = scene->Shown<ClubSearchScene>();
  if ((!result.isOK() && result.server() != kAnsweredMeanwhile) || !place) return;
  if (Club::Search().OnWithdrawn(clubKey)) place->Refresh();
}

SCENE_ANSWER(ClubScene, A_CLUB_JOIN_RECV_INFO) { OnApplicants(scene, in); }
SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_JOIN_RECV_INFO) { OnApplicants(scene, in); }

SCENE_ANSWER(ClubScene, A_CLUB_JOIN_RECV_CONFIRM) { OnConfirmed(in); }
SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_JOIN_RECV_CONFIRM) { OnConfirmed(in); }

SCENE_ANSWER(ClubScene, A_CLUB_JOIN_RECV_DENY) { OnDenied(in); }
SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_JOIN_RECV_DENY) { OnDenied(in); }

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::E_CLUB_NEW_MEMBERJOIN) {
  if (GProtocol::OnRecv_E_CLUB_NEW_MEMBERJOIN(in).isOK()) ClubInterface::RefreshMainScene();
}
