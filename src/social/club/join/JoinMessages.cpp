/*
 * Writes the requests about searching, joining and inviting, and reads the server's answers to
 * them. A reader first takes the result code through Answer and then the fields in the exact order
 * of the packet, so reads must not be swapped or skipped. Search results and the user's own lists
 * go into a Page that the caller hands to SearchInfo. Answers for officers change ClubManager
 * directly: its waiting applicants, their count and the members.
 */
#include "social/club/join/JoinMessages.h"

#include "net/Request.h"
#include "social/club/ClubManager.h"
#include "social/club/ClubMessages.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;

namespace {

// Reads one club of a list. ReadOwnList and the search answer share it, so their entries must have
// the same layout.
Ptr<Club::ClubSearch> ReadSearchEntry(PacketRead& in) {
  constexpr int kSlots = 5;
  auto club = MakePtr<Club::ClubSearch>();
  OnRead_ClubDetail(in, club->clubBase);
  // Needs the level that OnRead_ClubDetail has just read.
  club->buffs.Initialize(club->clubBase.level);
  // Each entry carries five numbers here, whatever the level of the club. Reading fewer would
  // shift all that follows in the packet.
  for (int slot = 0; slot < kSlots; ++slot) club->buffs.Equip(slot, in.ReadInt32(), 0);
  return club;
}

/// Reads the clubs that the user has asked to join, or those that have invited the user.
Result ReadOwnList(MessageId request, PacketRead& in, Club::SearchInfo::Page& page) {
  // On a refusal nothing more is read and the page stays as the caller made it.
  if (Result result = Answer(request, in); !result.isOK()) return result;
  page.joinSendCount = in.ReadByte();
  page.inviteCount = in.ReadByte();
  page.clubs = in.ReadList([&] { return ReadSearchEntry(in); });
  // These lists come whole in one answer, so there is no further page to ask for.
  page.isLast = true;
  return Result::OK;
}

// Removes applicants whose case is settled, so that the officer's view is right before the server
// sends the list again.
void DropApplicants(const std::vector<int>& userKeys) {
  ClubManager& clubs = ClubManager::Inst();
  for (int userKey : userKeys) clubs.waitingUsers.Remove(userKey);
  // The count comes from the server apart from the list and is lowered for each key, even one that
  // is not in the list. With a count of 1 and two keys the result is 0, not -1.
  clubs.joinRecvCount = std::max(0, clubs.joinRecvCount - Count(userKeys));
}

// The same member can be reported twice, by the answer to the officer and by
// E_CLUB_NEW_MEMBERJOIN. Removing the key first keeps one entry per member, and taking
// curMemberCnt from the list's length avoids counting them twice.
void AddMember(Ptr<Club::User> member) {
  Club::Users& members = ClubManager::Inst().members();
  members.Remove(member->userKey);
  members.Add(std::move(member));
  ClubManager::Inst().clubBase().curMemberCnt = members.length();
}

}  // namespace

Result OnSend_R_CLUB_SEARCH(const std::string& name, uint8_t level, uint8_t filterType, uint8_t searchType,
                            uint8_t pageNO) {
  return Request(R_CLUB_SEARCH, name, level, filterType, searchType, pageNO);
}

Result OnRecv_A_CLUB_SEARCH(PacketRead& in, Club::SearchInfo::Page& page) {
  constexpr int kLastPage = 1;
  Result result = Answer(R_CLUB_SEARCH, in);
  // Code 0 is a page with more to come and code 1 is the last page; both carry clubs. Higher codes
  // are refusals, after which nothing is read.
  if (result.server() > kLastPage) return result;
  page.isLast = result.server() == kLastPage;
  page.inviteCount = in.ReadByte();
  page.clubs = in.ReadList([&] { return ReadSearchEntry(in); });
  // The search answer sends the keys of all clubs that the user has asked, not a count as
  // ReadOwnList gets. With keys 7 and 9 and a page of clubs 9 and 12, joinSendCount becomes 2 and
  // only club 9 is marked.
  std::vector<int> sent = in.ReadIDs();
  page.joinSendCount = Count(sent);
  for (const auto& club : page.clubs) club->isWait = Contains(sent, club->clubKey());
  return Result::OK;
}

Result OnSend_N_CLUB_JOIN_SEND(int clubKey, const std::string& introduce) {
  return Notify(N_CLUB_JOIN_SEND, clubKey, introduce);
}

Result OnSend_R_CLUB_JOIN_SEND_INFO() { return Request(R_CLUB_JOIN_SEND_INFO); }

Result OnRecv_A_CLUB_JOIN_SEND_INFO(PacketRead& in, Club::SearchInfo::Page& page) {
  Result result = ReadOwnList(R_CLUB_JOIN_SEND_INFO, in, page);
  // The packet has no such mark, but being in this list means that the user has asked the club.
  // After a refusal the caller's page is still empty and nothing is marked.
  for (const auto& club : page.clubs) club->isWait = true;
  return result;
}

Result OnSend_R_CLUB_JOIN_SEND_CANCEL(int clubKey) { return Request(R_CLUB_JOIN_SEND_CANCEL, clubKey); }

Result OnRecv_A_CLUB_JOIN_SEND_CANCEL(PacketRead& in, int& clubKey) {
  Result result = Answer(R_CLUB_JOIN_SEND_CANCEL, in);
  // Read for refusals, too, because the caller needs the key when the request was
  // AnsweredMeanwhile.
  clubKey = in.ReadInt32();
  return result;
}

Result OnSend_R_CLUB_INVITE_SEND(const std::string& friendName) { return Request(R_CLUB_INVITE_SEND, friendName); }

Result OnRecv_A_CLUB_INVITE_SEND(PacketRead& in, std::string& friendName) {
  Result result = Answer(R_CLUB_INVITE_SEND, in);
  if (result.isOK()) friendName = in.ReadString();
  return result;
}

Result OnSend_R_CLUB_INVITE_RECV_INFO() { return Request(R_CLUB_INVITE_RECV_INFO); }

Result OnRecv_A_CLUB_INVITE_RECV_INFO(PacketRead& in, Club::SearchInfo::Page& page) {
  return ReadOwnList(R_CLUB_INVITE_RECV_INFO, in, page);
}

Result OnSend_R_CLUB_JOIN_RECV_INFO(uint8_t authLevel, uint8_t pageNO) {
  return Request(R_CLUB_JOIN_RECV_INFO, authLevel, pageNO);
}

Result OnRecv_A_CLUB_JOIN_RECV_INFO(PacketRead& in, JoinRecvPage& page) {
  // JoinRecvRefusal takes the codes 1 to 3, so the last page has 4 here, not 1 as in the search.
  // It does not count as OK by itself, which is why it is tested apart and turned into Result::OK
  // at the end.
  constexpr int kLastPage = 4;
  Result result = Answer(R_CLUB_JOIN_RECV_INFO, in);
  if (!result.isOK() && result.server() != kLastPage) return result;
  page.isLast = result.server() == kLastPage;
  page.pageNO = in.ReadByte();
  Club::Users applicants;
  applicants.lstUsers = in.ReadList([&] {
    // Values in braces are evaluated from left to right, so the order of these fields is also the
    // order of reading.
    return MakePtr<Club::User>(Club::User{.userKey = in.ReadInt32(),
                                          .divisionNo = in.ReadByte(),
                                          .userName = in.ReadString(),
                                          .teamNO = in.ReadByte(),
                                          .nationNO = in.ReadByte(),
                                          .introduce = in.ReadString(),
                                          .teamPower = in.ReadInt32()});
  });
  uint8_t waiting = in.ReadByte();
  // Each answer replaces the applicants held before; pages are not joined as in the search.
  ClubManager::Inst().waitingUsers = std::move(applicants);
  ClubManager::Inst().joinRecvCount = waiting;
  return Result::OK;
}

Result OnSend_R_CLUB_JOIN_RECV_CONFIRM(int userKey, uint8_t authLevel) {
  return Request(R_CLUB_JOIN_RECV_CONFIRM, userKey, authLevel);
}

Result OnRecv_A_CLUB_JOIN_RECV_CONFIRM(PacketRead& in, int& JoinUserIndex) {
  using enum JoinConfirmRefusal;
  Result result = Answer(R_CLUB_JOIN_RECV_CONFIRM, in);
  // Comes with refusals as well, and is needed below to drop an applicant who has withdrawn or
  // joined elsewhere.
  JoinUserIndex = in.ReadInt32();
  if (result.isOK()) {
    // The packet does not name the club, so the key is that of the officer's own club.
    AddMember(MakePtr<Club::User>(Club::User{.clubKey = ClubManager::Inst().clubBase().clubKey,
                                             .userKey = JoinUserIndex,
                                             .userName = in.ReadString(),
                                             .teamNO = in.ReadByte(),
                                             .nationNO = in.ReadByte(),
                                             .authLevel = in.ReadEnum<ClubMemberLevel>()}));
  }
  // In these cases the request is settled. After the others, such as NotNow or IsFull, the
  // applicant goes on waiting and must stay in the list.
  if (result.isOK() || result == Withdrawn || result == JoinedAnother || result == IsMember)
    DropApplicants({JoinUserIndex});
  return result;
}

Result OnSend_R_CLUB_JOIN_RECV_DENY(const std::vector<int>& userKeys, uint8_t authLevel) {
  // The rank goes before the keys here, while the confirmation sends the key first.
  return Request(R_CLUB_JOIN_RECV_DENY, authLevel, Counted<uint8_t>(userKeys));
}

Result OnRecv_A_CLUB_JOIN_RECV_DENY(PacketRead& in) {
  using enum JoinDenyRefusal;
  Result result = Answer(R_CLUB_JOIN_RECV_DENY, in);
  // The keys are read only for these results, where the applicants are no longer waiting. Other
  // refusals leave the list alone.
  if (result.isOK() || result == Withdrawn || result == HasAClub) DropApplicants(in.ReadIDs());
  return result;
}

Result OnRecv_E_CLUB_NEW_MEMBERJOIN(PacketRead& in) {
  // The packet has the rank before the nation, but User declares them the other way round, and
  // designated initializers must follow the declaration. So both are read after this, in the order
  // of the packet.
  Club::User member{.clubKey = in.ReadInt32(),
                    .userKey = in.ReadInt32(),
                    .userName = in.ReadString(),
                    .teamNO = in.ReadByte(),
                    .authLevel = ClubMemberLevel::None};
  member.authLevel = in.ReadEnum<ClubMemberLevel>();
  member.nationNO = in.ReadByte();
  // Keeps a member of another club out of the user's list. The caller takes Failed as a sign that
  // there is nothing to refresh.
  if (member.clubKey != ClubManager::Inst().clubBase().clubKey) return Result::Failed;
  AddMember(MakePtr<Club::User>(std::move(member)));
  return Result::OK;
}

}  // namespace Net::GProtocol
