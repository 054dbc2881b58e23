// Reacts to the server's answers about joining a club: for users who look for one, and for the officers of a club, who
// accept or deny them.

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

// Used by both OnConfirmed and OnDenied, for the Withdrawn and NotNow cases of their two refusal
// enums.
constexpr StringId kWasWithdrawn{970163}, kNotNow{970164};

// Common end of the two answers that list the user's own requests or invitations. A refusal shows
// a message and leaves the held list and counts as they were.
void ShowOwnList(const Ref<ClubScene>& scene, Net::Result result, Club::SearchInfo::Page page) {
  if (!result.isOK()) return Club::Refuse(result, {{GProtocol::JoinSendRefusal::HasAClub, Club::kHasAClub}});
  // Without the search screen the page is dropped, so the counts in Club::Search() do not change
  // either.
  auto place = scene->Shown<ClubSearchScene>();
  if (!place) return;
  // OnShow set isRefresh when it sent the request, so Take replaces the held clubs instead of
  // adding to them. It has to run before the check below, which looks at the new list.
  Club::Search().Take(std::move(page));
  // If the user has no open request left, show all clubs again. An empty list of invitations stays.
  if (Club::Search().lstResult.empty() && Club::Search().searchState == Club::SearchInfo::SearchState::JoinSend)
    return Club::Search().OnSearch();
  place->Refresh();
}

// Shows one page of applicants to an officer. OnRecv_A_CLUB_JOIN_RECV_INFO has already put the
// applicants into ClubManager, so only the page number and the last-page mark are passed on to the
// box.
void OnApplicants(const Ref<ClubScene>& scene, PacketRead& in) {
  using enum GProtocol::JoinRecvRefusal;
  GProtocol::JoinRecvPage page;
  Net::Result result = GProtocol::OnRecv_A_CLUB_JOIN_RECV_INFO(in, page);
  if (!result.isOK())
    return Club::Refuse(
        result, {{InNoClub, Club::kNotInAnyClub}, {NoRight, Club::kNoRight}, {RankOutOfDate, Club::kRankOutOfDate}});
  // Away from the main scene of the club no box opens, but the list and the count in ClubManager
  // are up to date by now.
  if (!scene->Shown<ClubMainScene>()) return;
  ClubJoinRecvBoxUI::Open(page.pageNO, page.isLast);
  ClubInterface::RefreshClubPoint();
}

/// Requests the list of applicants again if the user is looking at it. With `refusesOfficer` it does not, because the
/// server has just refused the user for their rank or for having no club, and would refuse the list, too.
void ShowWhoWaits(bool refusesOfficer) {
  if (!refusesOfficer) ClubJoinRecvBoxUI::Refresh();
  ClubInterface::RefreshClubPoint();
}

// Ends an officer's attempt to accept an applicant. Reading the answer already adds the new member
// and drops the settled applicant, so what follows only updates the screens, the log and the
// messages.
void OnConfirmed(PacketRead& in) {
  using enum GProtocol::JoinConfirmRefusal;
  constexpr StringId kWelcome{970198}, kJoinedAnother{970191}, kIsFull{970192}, kIsMember{970193};
  int userKey;
  Net::Result result = GProtocol::OnRecv_A_CLUB_JOIN_RECV_CONFIRM(in, userKey);
  // Comes before the split into success and refusal, since the list of applicants may have changed
  // in both cases. For example, Withdrawn requests the list again, while NoRight only refreshes
  // the club point.
  ShowWhoWaits(result == InNoClub || result == NoRight || result == RankOutOfDate);
  if (result.isOK()) {
    // Here the officer's client logs the join, with the key of its own club and that of the new
    // member. The new member's client logs only a Joined result, so the same join is not logged
    // twice.
    Log::LogSystem::OnSend_ClubJoinExit_Log(ClubManager::Inst().clubBase().clubKey, userKey, "0");
    // Ask for the members again: only their list says how strong the new member's team is, and whether they are online.
    ClubInterface::OnClubOnlineMember();
    return MessageUI::Active(kWelcome);
  }
  // The server counts this user as a member already, so the member list held here may lack them. A
  // refusal adds nobody to it, hence the new request.
  if (result == IsMember) ClubInterface::OnClubOnlineMember();
  Club::Refuse(result, {{InNoClub, Club::kNotInAnyClub},
                        {Withdrawn, kWasWithdrawn},
                        {NotNow, kNotNow},
                        {NoRight, Club::kNoRight},
                        {JoinedAnother, kJoinedAnother},
                        {IsFull, kIsFull},
                        {IsMember, kIsMember},
                        {RankOutOfDate, Club::kRankOutOfDate}});
}

// Ends an officer's denial of one or more applicants. Success shows no message: the applicants
// have left the list while the answer was read, and ShowWhoWaits updates the view.
void OnDenied(PacketRead& in) {
  using enum GProtocol::JoinDenyRefusal;
  Net::Result result = GProtocol::OnRecv_A_CLUB_JOIN_RECV_DENY(in);
  ShowWhoWaits(result == InNoClub || result == NoRight || result == RankOutOfDate);
  if (result.isOK()) return;
  Club::Refuse(result, {{InNoClub, Club::kNotInAnyClub},
                        {Withdrawn, kWasWithdrawn},
                        {NotNow, kNotNow},
                        {NoRight, Club::kNoRight},
                        {RankOutOfDate, Club::kRankOutOfDate},
                        {HasAClub, Club::kHasAClub}});
}

}  // namespace

// Takes in one page of search results. It may be the first page of a new search or a further one;
// Take tells them apart by isRefresh.
SCENE_ANSWER(ClubScene, A_CLUB_SEARCH) {
  constexpr StringId kNoneMatches{970003};
  Club::SearchInfo::Page page;
  Net::Result result = GProtocol::OnRecv_A_CLUB_SEARCH(in, page);
  if (!result.isOK()) return Club::Refuse(result);
  auto place = scene->Shown<ClubSearchScene>();
  if (!place) return;
  if (page.clubs.empty()) MessageUI::Active(kNoneMatches);
  // An empty page must not reach Take, which would clear the list when isRefresh is set. The clubs
  // found earlier stay in place, and only isLastPage changes, which decides whether OnNextPage may
  // ask again.
  page.clubs.empty() ? void(Club::Search().isLastPage = page.isLast) : Club::Search().Take(std::move(page));
  place->Refresh();
}

// Brings the outcome of a request to join. Either the user is now in a club and connects to it, or
// a message tells what happened and the user stays where they are.
SCENE_ANSWER(ClubScene, E_CLUB_JOIN_FINISH) {
  using enum GProtocol::JoinResult;
  constexpr StringId kHasAsked{970151}, kIsFull{970152}, kRequestSent{970153}, kJoinAfterLeaving{970154},
      kIntroductionTooLong{970155}, kNoSuchClub{970070}, kTooManyRequests{970178}, kTakesNobody{970161},
      kTeamNotReady{970263}, kCannotJoinNow{970264};
  int clubKey = 0;
  Net::Result result = GProtocol::OnRecv_E_CLUB_JOIN_FINISH(in, clubKey);
  if (GProtocol::HasJoinedClub(result)) {
    // If an officer has accepted the user's request, the officer's client writes this entry to the game log.
    if (result == Joined) Log::LogSystem::OnSend_ClubJoinExit_Log(clubKey, UserBase::Inst().nUserKey(), "0");
    ClubManager::Inst().OnConnectStatus(ConnectState::Enter);
    return ClubInterface::OnConnectCServer();
  }
  // From here on the user has not joined. The box closes for each of these results, also when the
  // request was refused.
  ClubEnterBoxUI::Close();
  // Waits stands in this table although it is no refusal: the request has arrived and now needs an
  // officer's decision, and its text is shown in the same way. LeftLately also passes on the
  // Reentrance_Time from ClubDefineTBL.
  Club::Refuse(result,
               {{HasAClub, Club::kHasAClub},
                {HasAsked, kHasAsked},
                {IsFull, kIsFull},
                {Waits, kRequestSent},
                {LeftLately, kJoinAfterLeaving, static_cast<int>(ClubDefineTBL::GetData(ClubDefine::Reentrance_Time))},
                {IntroductionTooLong, kIntroductionTooLong},
                {NoSuchClub, kNoSuchClub},
                {TooManyRequests, kTooManyRequests},
                {TakesNobody, kTakesNobody},
                {TeamNotReady, kTeamNotReady},
                {NotNow, kCannotJoinNow}});
  auto place = scene->Shown<ClubSearchScene>();
  // Only Waits means that a new request is open, so the other results must not mark the club or
  // raise joinSendCount.
  if (result != Waits || !place) return;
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

// Finishes the withdrawal of a request to join, and takes the request off the list also when the
// club was faster with its answer.
SCENE_ANSWER(ClubScene, A_CLUB_JOIN_SEND_CANCEL) {
  using enum GProtocol::JoinSendRefusal;
  constexpr StringId kIsAnswered{970199};
  int clubKey;
  Net::Result result = GProtocol::OnRecv_A_CLUB_JOIN_SEND_CANCEL(in, clubKey);
  // Does not return after the message: with AnsweredMeanwhile the request is no longer open, so
  // the list still has to be updated below.
  if (!result.isOK()) Club::Refuse(result, {{HasAClub, Club::kHasAClub}, {AnsweredMeanwhile, kIsAnswered}});
  auto place = scene->Shown<ClubSearchScene>();
  if ((!result.isOK() && result != AnsweredMeanwhile) || !place) return;
  // OnWithdrawn gives false when it has left the list empty and started a new search. The answer
  // to that search then refreshes the screen.
  if (Club::Search().OnWithdrawn(clubKey)) place->Refresh();
}

// This answer, like the two after it, is registered under two message enums. Both packets go
// through the same reader, so a change to the order of its fields affects both.
SCENE_ANSWER(ClubScene, A_CLUB_JOIN_RECV_INFO) { OnApplicants(scene, in); }
SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_JOIN_RECV_INFO) { OnApplicants(scene, in); }

SCENE_ANSWER(ClubScene, A_CLUB_JOIN_RECV_CONFIRM) { OnConfirmed(in); }
SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_JOIN_RECV_CONFIRM) { OnConfirmed(in); }

SCENE_ANSWER(ClubScene, A_CLUB_JOIN_RECV_DENY) { OnDenied(in); }
SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_JOIN_RECV_DENY) { OnDenied(in); }

// Another officer may have accepted someone. The result is not OK if the news concerns a club
// other than the user's, and then the main scene stays as it is.
SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::E_CLUB_NEW_MEMBERJOIN) {
  if (GProtocol::OnRecv_E_CLUB_NEW_MEMBERJOIN(in).isOK()) ClubInterface::RefreshMainScene();
}
