#pragma once

#include "net/Result.h"

class PacketRead;

// The notices, the chat and the news of the user's club.
namespace Net::GProtocol {

Result OnSend_R_CLUB_COMMUNITY_INFO(int clubKey);
/// Reads all notices, the latest lines of the chat and the latest news.
Result OnRecv_A_CLUB_COMMUNITY_INFO(PacketRead& in);

/// Why the server refuses a line of chat or a notice.
enum class WriteRefusal : uint8_t { NoRight = 1, RankOutOfDate, TooLong, NotNow };
/// Writes a line into the chat. The server then sends it to all members as `E_CLUB_CHAT`, the writer included.
Result OnSend_R_CLUB_CHAT(int clubKey, uint8_t authLevel, const std::string& desc);
Result OnRecv_A_CLUB_CHAT(PacketRead& in);
Result OnRecv_E_CLUB_CHAT(PacketRead& in);

/// Writes a notice; slot 0 is the main notice. The server then sends it to all members as `E_CLUB_NOTICE`.
Result OnSend_R_CLUB_REGIST_NOTICE(int clubKey, uint8_t userLevel, const std::string& desc, uint8_t slotIndex);
Result OnRecv_A_CLUB_REGIST_NOTICE(PacketRead& in);
Result OnRecv_E_CLUB_NOTICE(PacketRead& in);

/// Adds the news to the list, and stores them as `Community::mainfeed`, too.
Result OnRecv_E_CLUB_NEWSFEED(PacketRead& in);
/// Pages count from 0.
Result OnSend_R_CLUB_NEWSFEED_INFO(int clubKey, uint8_t pageNO);
/// Both result 0 and result 1 come with a page; 1 means that it is the last page.
Result OnRecv_A_CLUB_NEWSFEED_INFO(PacketRead& in);
inline bool HasNewsPage(Result newsPage) { return newsPage.server() <= 1; }

Result OnSend_R_CLUB_ONLINE_MEMBER();
/// Marks the members who are online.
Result OnRecv_A_CLUB_ONLINE_MEMBER(PacketRead& in);

}  // namespace Net::GProtocol
