// The chat, the notices and the news of a club.

#include "social/club/community/CommunityMessages.h"
#include "social/club/members/ClubAuthorityTBL.h"
#include "standin/Answer.h"
#include "standin/Seconds.h"
#include "standin/club/Clubs.h"
#include "standin/club/Talk.h"

using namespace StandIn;

namespace {

constexpr int kEventsOnPage = 20;

void WriteLine(PacketWriter& out, const ClubLine& line) {
  out.Write(line.number, line.writer, line.text, SecondsSince(line.time));
}

void WriteEvent(PacketWriter& out, const ClubEvent& event) {
  out.Write(event.number, uint8_t(event.kind), event.who, event.value1, event.value2, SecondsSince(event.time));
}

/// Page 0 has the newest; within a page the oldest come first.
std::vector<ClubEvent> EventsOn(const std::vector<ClubEvent>& events, int page) {
  // Pages are counted back from the end, and both ends stop at 0. With 45 events, page 0 covers 25
  // to 44, page 1 covers 5 to 24, page 2 the remaining 0 to 4, and page 3 is empty.
  int end = std::max(0, Count(events) - page * kEventsOnPage), begin = std::max(0, end - kEventsOnPage);
  return {events.begin() + begin, events.begin() + end};
}

// Decides whether the user may write this text; an empty result means yes. Membership, rank and
// right are checked before the text, so the length matters only for those who may write at all.
std::optional<Net::GProtocol::WriteRefusal> Judge(Session& session, int clubKey, int claimedRank, ClubAuthority right,
                                                  const std::string& text) {
  using enum Net::GProtocol::WriteRefusal;
  constexpr int kLongest = 60;
  const StandIn::Club* club = FindClub(session.peers().users, session.user().clubKey);
  // No member is found if the request names a club other than the user's own.
  const ClubMember* member = club && clubKey == session.user().clubKey ? club->Find(session.userKey) : nullptr;
  if (!member) return NoRight;
  // The client sends the rank it believes the user has. A mismatch gets an answer of its own,
  // before the right is looked up by the real rank.
  if (ToInt(member->rank) != claimedRank) return RankOutOfDate;
  if (!ClubAuthorityTBL::IsAuthority(member->rank, right)) return NoRight;
  // The length counts UTF-16 units, so a character outside the basic plane, such as most emoji,
  // counts as two. Empty text is refused with the same answer as text that is too long.
  int length = Count(ToUtf16(text));
  if (length < 1 || length > kLongest) return TooLong;
  return {};
}

}  // namespace

ANSWER(PROTOCOL_TYPE_CX::R_CLUB_COMMUNITY_INFO) {
  Peers& peers = session.peers();
  int clubKey = in.ReadInt32();
  if (session.user().clubKey != clubKey || clubKey == 0) return session.Reply(kInNoClub);
  ClubTalk talk = TalkOf(peers.users, clubKey);
  session.Reply(
      kOK, Counted<uint8_t>(talk.notices, [](PacketWriter& out, const auto& notice) { WriteLine(out, notice.second); }),
      Counted<uint8_t>(talk.chat, WriteLine), Counted<uint8_t>(EventsOn(talk.events, 0), WriteEvent));
  Liven(peers, clubKey);
}

ANSWER(PROTOCOL_TYPE_CX::R_CLUB_CHAT) {
  int clubKey = in.ReadInt32(), rank = in.ReadByte();
  std::string text = in.ReadString();
  if (auto refusal = Judge(session, clubKey, rank, ClubAuthority::isUseBoard, text)) return session.Reply(*refusal);
  // The writer gets the answer to the request first, and then the line itself along with the other
  // members.
  session.Reply(kOK);
  Say(session.peers(), clubKey, session.userKey, text);
  AnswerPerson(session.peers(), clubKey, session.userKey);
}

ANSWER(PROTOCOL_TYPE_CX::R_CLUB_REGIST_NOTICE) {
  constexpr int kPlaces = 5;
  int clubKey = in.ReadInt32(), rank = in.ReadByte(), slot = in.ReadByte();
  std::string text = in.ReadString();
  // The slots run from 0 to 4. This comes before the lookup of the member, so a wrong slot is
  // refused whoever asks.
  if (slot >= kPlaces) return session.Reply(Net::GProtocol::WriteRefusal::NotNow);
  if (auto refusal = Judge(session, clubKey, rank, ClubAuthority::isNotice, text)) return session.Reply(*refusal);
  session.Reply(kOK);
  PutNotice(session.peers(), clubKey, session.userKey, slot, text);
}

ANSWER(PROTOCOL_TYPE_CX::R_CLUB_NEWSFEED_INFO) {
  constexpr uint8_t kLastPage = 1, kNotInThatClub = 2;
  int clubKey = in.ReadInt32(), page = in.ReadByte();
  if (session.user().clubKey != clubKey || clubKey == 0) return session.Reply(kNotInThatClub);
  ClubTalk talk = TalkOf(session.peers().users, clubKey);
  // With 40 events, page 0 is not the last, as 20 is less than 40, but page 1 is, as 40 reaches
  // 40. The result code carries this, and the events follow either way.
  bool isLast = (page + 1) * kEventsOnPage >= Count(talk.events);
  session.Reply(isLast ? kLastPage : kOK, uint8_t(page), Counted<uint8_t>(EventsOn(talk.events, page), WriteEvent));
}
