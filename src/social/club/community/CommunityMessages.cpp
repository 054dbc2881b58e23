/*
 * Turns packets into the `Community` and member data held by `ClubManager`, and user actions into
 * requests. Each `OnRecv` function reads its fields in the order of the packet and leaves drawing
 * to its caller. Where an answer carries a result, a refusal returns before any data are read or
 * replaced. The texts of notices and chat are masked while they are read, so the store holds only
 * the masked form.
 */
#include "social/club/community/CommunityMessages.h"

#include "net/Request.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubUtility.h"
#include "social/club/community/CommonClubSlangTBL.h"

namespace Net::GProtocol {

namespace {

Board::Line ReadLine(PacketRead& in) {
  // Initialisers in braces are evaluated from left to right, so the number is read before the
  // writer. Arguments of a function call would not give that order.
  Board::Line line{.idx = in.ReadInt32(), .writer = in.ReadString()};
  line.desc = CommonClubSlangTBL::ReplaceSlang(in.ReadString());
  line.regDate = Club::Utility::GetLocalTime(in.ReadInt32());
  return line;
}

NewsFeeds::Feed ReadFeed(PacketRead& in) {
  // The reads follow the declaration order of `Feed`, which designated initialisers require.
  // Moving a field in the struct therefore affects how this packet can be read.
  return {.idx = in.ReadInt32(),
          .feedType = NewsFeeds::FeedType(in.ReadByte()),
          .who = in.ReadString(),
          .value_1 = in.ReadInt32(),
          .value_2 = in.ReadInt32(),
          .regDate = Club::Utility::GetLocalTime(in.ReadInt32())};
}

}  // namespace

Result OnSend_R_CLUB_COMMUNITY_INFO(int clubKey) { return Request(PROTOCOL_TYPE_CX::R_CLUB_COMMUNITY_INFO, clubKey); }

Result OnRecv_A_CLUB_COMMUNITY_INFO(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE_CX::R_CLUB_COMMUNITY_INFO, in); !result.isOK()) return result;
  // All three lists are read, in this order, before the store is touched.
  auto notices = in.ReadList([&] { return ReadLine(in); });
  auto chat = in.ReadList([&] { return ReadLine(in); });
  auto feeds = in.ReadList([&] { return ReadFeed(in); });

  Community& community = ClubManager::Inst().community;
  community.notice.lstDesc = std::move(notices);
  community.notice.SortNotice();
  community.chatting.lstDesc = std::move(chat);
  community.chatting.SortByIndex();
  community.newsfeed.lstFeed.clear();
  for (const NewsFeeds::Feed& feed : feeds) {
    // Each pass overwrites `mainfeed`, so the last feed of the packet stays. An empty list leaves
    // the former one in place.
    community.mainfeed = feed;
    community.newsfeed.Add(feed);
  }
  return Result::OK;
}

Result OnSend_R_CLUB_CHAT(int clubKey, uint8_t authLevel, const std::string& desc) {
  return Request(PROTOCOL_TYPE_CX::R_CLUB_CHAT, clubKey, authLevel, desc);
}

Result OnRecv_A_CLUB_CHAT(PacketRead& in) { return Answer(PROTOCOL_TYPE_CX::R_CLUB_CHAT, in); }

Result OnRecv_E_CLUB_CHAT(PacketRead& in) {
  constexpr int kMostLines = 50;
  // The value isn't used, but it has to be read to reach the fields behind it.
  in.ReadInt32();
  Board::Line line{.idx = in.ReadInt32(), .writer = in.ReadString()};
  line.desc = CommonClubSlangTBL::ReplaceSlang(in.ReadString());
  Board& chat = ClubManager::Inst().community.chatting;
  // Room is made before adding: with 50 lines held, one goes and the new one makes it 50 again.
  if (Count(chat.lstDesc) >= kMostLines) chat.RemoveFirst();
  chat.Add(std::move(line));
  chat.SortByIndex();
  return Result::OK;
}

Result OnSend_R_CLUB_REGIST_NOTICE(int clubKey, uint8_t userLevel, const std::string& desc, uint8_t slotIndex) {
  // The slot goes out before the text, although the parameters have them the other way round.
  return Request(PROTOCOL_TYPE_CX::R_CLUB_REGIST_NOTICE, clubKey, userLevel, slotIndex, desc);
}

Result OnRecv_A_CLUB_REGIST_NOTICE(PacketRead& in) { return Answer(PROTOCOL_TYPE_CX::R_CLUB_REGIST_NOTICE, in); }

Result OnRecv_E_CLUB_NOTICE(PacketRead& in) {
  // The slot number is a single byte here, while `ReadLine` reads four.
  Board::Line line{.idx = in.ReadByte(), .writer = in.ReadString()};
  line.desc = CommonClubSlangTBL::ReplaceSlang(in.ReadString());
  Board& notices = ClubManager::Inst().community.notice;
  // A known slot is overwritten in place and keeps its position, so only a new slot needs sorting.
  if (Board::Line* former = notices.Find(line.idx)) {
    *former = std::move(line);
  } else {
    notices.Add(std::move(line));
    notices.SortNotice();
  }
  return Result::OK;
}

Result OnRecv_E_CLUB_NEWSFEED(PacketRead& in) {
  NewsFeeds::Feed feed = ReadFeed(in);
  Community& community = ClubManager::Inst().community;
  // This copy has to be made before the next line moves `feed` away.
  community.mainfeed = feed;
  community.newsfeed.Add(std::move(feed));
  return Result::OK;
}

Result OnSend_R_CLUB_NEWSFEED_INFO(int clubKey, uint8_t pageNO) {
  return Request(PROTOCOL_TYPE_CX::R_CLUB_NEWSFEED_INFO, clubKey, pageNO);
}

Result OnRecv_A_CLUB_NEWSFEED_INFO(PacketRead& in) {
  constexpr int kLastPage = 1;
  Result result = Answer(PROTOCOL_TYPE_CX::R_CLUB_NEWSFEED_INFO, in);
  if (!HasNewsPage(result)) return result;
  int pageNo = in.ReadByte();
  auto feeds = in.ReadList([&] { return ReadFeed(in); });
  NewsFeeds& news = ClubManager::Inst().community.newsfeed;
  // Replaces the whole page, so the former feeds are gone before the new ones are added.
  news = {.pageNo = pageNo, .isLastPage = result.server() == kLastPage};
  for (NewsFeeds::Feed& feed : feeds) news.Add(std::move(feed));
  return result;
}

Result OnSend_R_CLUB_ONLINE_MEMBER() { return Request(PROTOCOL_TYPE_CX::R_CLUB_ONLINE_MEMBER); }

Result OnRecv_A_CLUB_ONLINE_MEMBER(PacketRead& in) {
  // No result is read from this packet; the keys come first.
  Answered(PROTOCOL_TYPE_CX::R_CLUB_ONLINE_MEMBER);
  auto userKeys = in.ReadIDs();
  // Every member is set, not only those named: with keys 3 and 5, member 4 goes offline.
  for (const auto& member : ClubManager::Inst().members().lstUsers)
    member->isLogin = Contains(userKeys, member->userKey);
  return Result::OK;
}

}  // namespace Net::GProtocol
