#include "cards/staff/StaffBase.h"
#include "match/core/loading/TeamSections.h"
#include "modes/challenge/ListInfo.h"
#include "modes/challenge/messages/ChallengeMessages.h"
#include "net/ReadArray.h"
#include "net/Request.h"
#include "team/roster/LineupEntry.h"
#include "team/roster/UserLineupMessages.h"
#include "team/users/UserCardInfo.h"
#include "team/users/UserRosterInfo.h"
#include "team/users/UserTeamInfo.h"

using enum PROTOCOL_TYPE;

namespace Net::GProtocol {
namespace {

Ptr<UserRosterInfo> ReadOwner(PacketRead& in) {
  auto owner = MakePtr<UserRosterInfo>();
  in.Into(owner->userIndex, owner->userTeamNo, owner->userName);
  owner->userNation = in.ReadByte();
  in.ReadByte();
  return owner;
}

void ReadGrowthAndOutfit(PacketRead& in, Match::xPlayerData& card) {
  card.enchant = in.ReadByte();
  card.playStyle = in.ReadEnum<PlayStyle>();
  in.Into(card.rank, card.skillID);
  card.addStat = ReadArray<uint8_t, kStatCount>(in);
  card.equipItemIDs = ReadArray<int, 6>(in);
}

void ReadCard(PacketRead& in, UserCardInfo& cards) {
  Match::xPlayerData data;
  in.Into(data.uniqueID, data.playerID);
  ReadGrowthAndOutfit(in, data);
  data.isAwakening = in.ReadBoolean();
  data.potentialGrade = in.ReadEnum<PotentialGrade>();
  data.isStatTransfer = in.ReadBoolean();
  in.ReadBytes(2 * kStatCount);
  if (Ptr<PlayerBase> card = data.BuildPlayer()) cards.AddCard(std::move(card));
}

std::vector<Ptr<StaffBase>> ReadStaff(PacketRead& in) {
  auto members = in.ReadList([&] {
    Match::xStaffData member;
    uint8_t unused;
    in.Into(member.staffID, member.uniqueID, unused, member.playStyle);
    return member;
  });
  OnRead_A_STAFF_STAT(in, members);
  std::vector<Ptr<StaffBase>> staffs;
  for (const Match::xStaffData& member : members) {
    if (Ptr<StaffBase> staff = member.BuildStaff()) staffs.push_back(std::move(staff));
  }
  return staffs;
}

void ReadMyPlayers(PacketRead& in, UserCardInfo& cards) {
  int count = in.ReadCount();
  for (int left = count; left > 0; --left) {
    Match::xMyPlayerData data;
    data.xplayerData.uniqueID = in.ReadInt32();
    ReadGrowthAndOutfit(in, data.xplayerData);
    cards.AddCard_MyPlayer(data.BuildLineUpPlayer());
  }
  in.ReadByte();
  for (int left = count; left > 0; --left) ReadMyPlayerDetails(in, cards);
}

LineupEntry ReadSlot(PacketRead& in) {
  LineupEntry entry{.rosterNo = Roster::defRosterNo, .uniqueID = in.ReadInt32()};
  entry.position = in.ReadEnum<PlayerPosition, int8_t>();
  entry.slot = in.ReadByte();
  entry.isWithDH = in.ReadBoolean();
  return entry;
}

}  // namespace

Result OnSend_R_CHALLENGE_LINEUP(const Challenge::ListInfo& listInfo) {
  return Request(R_CHALLENGE_LINEUP, !listInfo.isUser, listInfo.teamUID, listInfo.gameIndex);
}

Result OnRecv_A_CHALLENGE_LINEUP(PacketRead& in, Ptr<UserTeamInfo>& userTeamInfo) {
  // The first byte says why the server refuses, but only when nothing follows. Before a lineup it has no meaning.
  if (Result result = Answer(R_CHALLENGE_LINEUP, in); !result.isOK() && in.remaining() == 0) return result;
  Ptr<UserRosterInfo> owner = ReadOwner(in);
  Ptr<Roster> roster = owner->BuildRoster(Roster::defRosterNo);
  int uniformItemID = in.ReadInt32();
  roster->ApplyTeamAbility(OnRead_TEAMABILITY(in));
  roster->ApplyTeamUniform(uniformItemID);
  ReadArray<int, 2>(in);

  UserCardInfo cards;
  for (int left = in.ReadCount(); left > 0; --left) ReadCard(in, cards);
  roster->ApplyStaffLineup(ReadStaff(in));
  ReadMyPlayers(in, cards);
  for (const LineupEntry& entry : in.ReadList([&] { return ReadSlot(in); }))
    entry.PlaceIn(roster, [&](int uniqueID) { return cards.FindCard(uniqueID); });

  userTeamInfo = UserTeamInfo::Make(owner);
  if (userTeamInfo) return Result::OK;
  Log::Error("[GProtocol_Challenge] [OnRecv_A_CHALLENGE_LINEUP] userTeamInfo is NULL!!");
  return Result::Missing;
}

}  // namespace Net::GProtocol
