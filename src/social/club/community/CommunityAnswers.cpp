// What the user sees of the notices, the chat and the news of their club.

#include "social/club/ClubManager.h"
#include "social/club/ClubMessages.h"
#include "social/club/ClubNoticeManager.h"
#include "social/club/ClubRefusals.h"
#include "social/club/community/ClubCommunityBoxUI.h"
#include "social/club/community/CommunityMessages.h"
#include "social/club/house/ClubMainScene.h"
#include "social/club/house/ClubMainSceneUI.h"
#include "social/club/members/MemberMessages.h"
#include "social/club/scene/ClubInterface.h"
#include "social/club/scene/ClubScene.h"
#include "ui/screens/MainUI.h"
#include "ui/screens/RefreshUI.h"

using namespace Net;

/// Requests anew what the news has changed: the members' ranks, or the club's buffs if their box is open.
static void AskAfterNews(const NewsFeeds::Feed& news) {
  using enum NewsFeeds::FeedType;
  // The client's requests have to name the user's rank, and no other message says that it has changed.
  if (news.feedType == MemberLevel) GProtocol::OnSend_R_CLUB_MEMBER_SYNC(/*isAwaited*/ false);
  // `BuffGet` has no line of text, but it still leads to a request here.
  bool isBuff = news.feedType == BuffGet || news.feedType == BuffChange;
  if (isBuff && MainUI::IsActiveUI(UI::ClubBuffBoxUI)) GProtocol::OnSend_R_CLUB_BUFF_INFO();
}

// Serves both kinds of `A_CLUB_REGIST_NOTICE` below. Success needs no message or redraw, since the
// notice itself arrives separately as `E_CLUB_NOTICE`.
static void OnNotice(PacketRead& in) {
  using enum GProtocol::WriteRefusal;
  constexpr StringId kNoticeTooLong{970171}, kNoticeNotNow{970170};
  Result result = GProtocol::OnRecv_A_CLUB_REGIST_NOTICE(in);
  if (result.isOK()) return;
  Club::Refuse(result, {{NoRight, Club::kNoRight},
                        {RankOutOfDate, Club::kRankOutOfDate},
                        {TooLong, kNoticeTooLong},
                        {NotNow, kNoticeNotNow}});
}

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_COMMUNITY_INFO) {
  Result result = GProtocol::OnRecv_A_CLUB_COMMUNITY_INFO(in);
  // `A_CLUB_MYCLUB_INFO` comes along with this answer, and tells the user.
  if (result == GProtocol::ClubRefusal::InNoClub) return;
  if (!result.isOK()) return Club::Refuse(result);
  // The answer is stored whichever scene is shown; only the club's main scene is told that the
  // data are there.
  if (auto house = scene->Shown<ClubMainScene>()) house->OnLoaded();
}

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_CHAT) {
  using enum GProtocol::WriteRefusal;
  constexpr StringId kLineTooLong{970173};
  Result result = GProtocol::OnRecv_A_CLUB_CHAT(in);
  // Only a refusal is handled here. An accepted line is added when it comes back as `E_CLUB_CHAT`.
  if (!result.isOK())
    Club::Refuse(result, {{NoRight, Club::kNoRight}, {RankOutOfDate, Club::kRankOutOfDate}, {TooLong, kLineTooLong}});
}

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::E_CLUB_CHAT) {
  GProtocol::OnRecv_E_CLUB_CHAT(in);
  // The line has to be stored before this call, because callbacks such as
  // `ClubMainNoticeUI::ApplyTalk` read it from `ClubManager`.
  RefreshUI::Action(RefreshType::Club_LiveTalk);
}

SCENE_ANSWER(ClubScene, A_CLUB_REGIST_NOTICE) { OnNotice(in); }
SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_REGIST_NOTICE) { OnNotice(in); }

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::E_CLUB_NOTICE) {
  GProtocol::OnRecv_E_CLUB_NOTICE(in);
  RefreshUI::Action(RefreshType::Club_Notice);
}

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::E_CLUB_NEWSFEED) {
  using enum NewsFeeds::FeedType;
  GProtocol::OnRecv_E_CLUB_NEWSFEED(in);
  // The call above has just stored this packet's news as `mainfeed`, so the checks below are about
  // the news that has just come.
  const NewsFeeds::Feed& news = ClubManager::Inst().community.mainfeed;
  AskAfterNews(news);
  RefreshUI::Action(RefreshType::Club_NewsFeed);
  // The requests below are made only while the club's main scene is shown. The stored news and the
  // refresh above don't depend on it.
  if (!scene->Shown<ClubMainScene>()) return;
  ClubInterface::OnMyClub(/*isAwaited*/ false);
  // A changed rank isn't in this condition, because `AskAfterNews` has already asked for the
  // member sync.
  if (news.feedType == Donate || news.feedType == Attendance || news.feedType == Member)
    GProtocol::OnSend_R_CLUB_MEMBER_LIST(ClubManager::Inst().clubBase().clubKey, /*isAwaited*/ false);
}

// Passes the news on as a coloured line through `ClubNoticeManager`, where the handler above
// refreshes screens instead. Storing comes first here as well, since the line is built from
// `mainfeed`. Kinds of news without a text add no line.
ANSWER_ANYWHERE(PROTOCOL_TYPE_CX::E_CLUB_NEWSFEED) {
  GProtocol::OnRecv_E_CLUB_NEWSFEED(in);
  const NewsFeeds::Feed& news = ClubManager::Inst().community.mainfeed;
  AskAfterNews(news);
  std::string line = news.GetColorString();
  if (!line.empty()) ClubNoticeManager::Inst().Add(std::move(line));
}

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_NEWSFEED_INFO) {
  Result result = GProtocol::OnRecv_A_CLUB_NEWSFEED_INFO(in);
  // Result 1 is not a failure here but marks the last page, which still has to be shown. From 2
  // upwards the result is treated as a refusal, and no refresh is raised.
  if (!GProtocol::HasNewsPage(result)) return Club::Refuse(result);
  RefreshUI::Action(RefreshType::Club_NewsFeed);
}

SCENE_ANSWER(ClubScene, PROTOCOL_TYPE_CX::A_CLUB_ONLINE_MEMBER) {
  GProtocol::OnRecv_A_CLUB_ONLINE_MEMBER(in);
  // The members have been marked by now, so the box and the house both draw the new state.
  ClubCommunityBoxUI::RefreshOnline();
  auto house = scene->Shown<ClubMainScene>();
  // The house can be shown while it has no sub-scene, so both pointers are checked.
  if (house && house->subSceneUI) house->subSceneUI->RefreshOnline();
}
