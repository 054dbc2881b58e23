#include "social/club/community/CommunityMessages.h"

#include "app/tables/common/CommonClubSlangTBL.h"
#include "net/Request.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"

namespace Net::GProtocol {

namespace {

Board::Line ReadLine(PacketRead& in) {
  Board::Line line{.idx = in.ReadInt32(), .writer = in.ReadString()};
  line.desc = CommonClubSlangTBL::ReplaceSlang(in.ReadString());
  line.regDate = Club::Utility::GetLocalTime(in.ReadInt32());
  return line;
}

NewsFeeds::Feed ReadFeed(PacketRead& in) {
  return {.idx = in.ReadInt32(),
          .feedType = in.ReadEnum<NewsFeeds::FeedType>(),
          .who = in.ReadString(),
          .value_1 = in.ReadInt32(),
          .value_2 = in.ReadInt32(),
          .regDate = Club::Utility::GetLocalTime(in.ReadInt32())};
}

}  // namespace

Result OnSend_R_CLUB_COMMUNITY_INFO(int clubKey) { return Request(PROTOCOL_TYPE_CX::R_CLUB_COMMUNITY_INFO, clubKey); }

Result OnRecv_A_CLUB_COMMUNITY_INFO(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE_CX::R_CLUB_COMMUNITY_INFO, in); !result.isOK()) return result;
  auto notices = in.ReadList([&] { return ReadLine(in); });
  auto chat = in.ReadList([&] { return ReadLine(in); });
  auto feeds = in.ReadList([&] { return ReadFeed(in); });

  Community& community = ClubManager::Inst().community;
  std::ranges::stable_sort(notices, {}, &Board::Line::idx);
  std::ranges::stable_sort(chat, std::greater(), &Board::Line::idx);
  community.notice.lstDesc = std::move(notices);
  community.chatting.lstDesc = std::move(chat);
  community.newsfeed.lstFeed.clear();
  for (const NewsFeeds::Feed& feed : feeds) {
    community.mainfeed = feed;
    community.newsfeed.Add(feed);
  }
  return Result::OK;
}

}  // namespace Net::GProtocol
