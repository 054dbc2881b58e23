/*
 * Requests another user's team and builds it from the answer, apart from the signed-in user's own
 * cards and rosters. The packet is read strictly in sequence: user, rosters, cards, user-created
 * players and their details, lineup entries, then standings. Cards gather in a local
 * `UserCardInfo`, from which the lineup entries take them by unique ID. Each reader has to consume
 * its whole record even if it discards the result, or the following reads would start at the wrong
 * byte.
 */
#include "team/roster/UserLineupMessages.h"

#include "cards/myplayer/MyPlayerGrowth.h"
#include "cards/rosters/xPlayerData.h"
#include "cards/staff/StaffBase.h"
#include "net/Request.h"
#include "team/roster/LineupEntry.h"
#include "team/users/UserCardInfo.h"
#include "team/users/UserRosterInfo.h"
#include "team/users/UserTeamInfo.h"
#include "team/users/UserVsRankInfo.h"

namespace Net::GProtocol {
namespace {

void ReadRoster(PacketRead& in, UserRosterInfo& rosters) {
  Ptr<Roster> roster = rosters.BuildRoster(in.ReadInRange(1, Roster::maxRosterNo));
  roster->ApplyTeamUniform(in.ReadInt32());
  roster->ApplyTeamAbility(ReadArray<int, 5>(in));
  std::vector<Ptr<StaffBase>> staffs;
  for (int slot = 0; slot < 3; ++slot) {
    int staffID, uniqueID;
    uint8_t style;
    in.Into(staffID, uniqueID, style);
    // A staff ID of 0 marks an empty slot. Its other two fields are in the packet all the same and
    // have been read by now.
    if (Ptr<StaffBase> staff = staffID != 0 ? StaffBase::BuildCard(uniqueID, staffID) : nullptr) {
      staff->SetPlayStyle(style);
      staffs.push_back(std::move(staff));
    }
  }
  roster->ApplyStaffLineup(staffs);
}

// The part that ordinary cards and user-created players have in common, in the same order for
// both.
void ReadOutfit(PacketRead& in, Match::xPlayerData& data) {
  data.equipItemIDs = ReadArray<int, 6>(in);
  data.addStat = ReadArray<uint8_t, kStatCount>(in);
  data.playStyle = in.ReadEnum<PlayStyle>();
}

void ReadCard(PacketRead& in, UserCardInfo& cards) {
  Match::xPlayerData data;
  in.Into(data.uniqueID, data.playerID, data.enchant);
  ReadOutfit(in, data);
  in.Into(data.rank, data.isAwakening);
  data.potentialGrade = in.ReadEnum<PotentialGrade>();
  // The single values are not kept, only whether one of them differs from 0: {0, 0, 3, ...} gives
  // true, all zeros false.
  data.isStatTransfer = ReadArray<uint8_t, kStatCount>(in) != std::array<uint8_t, kStatCount>{};
  if (Ptr<PlayerBase> card = data.BuildPlayer()) cards.AddCard(std::move(card));
}

void ReadMyPlayer(PacketRead& in, UserCardInfo& cards) {
  Match::xMyPlayerData data;
  data.xplayerData.uniqueID = in.ReadInt32();
  ReadOutfit(in, data.xplayerData);
  cards.AddCard_MyPlayer(data.BuildLineUpPlayer());
}

}  // namespace

void ReadMyPlayerDetails(PacketRead& in, UserCardInfo& cards) {
  int uniqueID = in.ReadInt32();
  std::string name = in.ReadString();
  auto mainPosition = in.ReadEnum<PlayerPosition, int8_t>();
  uint8_t teamNo, isPitcher, handType, tendency, hand;
  int form;
  in.Into(teamNo, isPitcher, handType, form, tendency, hand);
  auto growth = MyPlayerGrowth::Read(in);
  // Comes after the last read, so that skipping an entry without a valid ID leaves the packet at
  // the next one.
  if (uniqueID < 1) return;

  Ptr<MyPlayerBase> player = cards.FindCard_MyPlayer(uniqueID);
  if (!player) return Log::Warning("[LOAD] mycard({0}) find is failed!", uniqueID);
  growth.ApplySkills(*player);
  player->Fill({.name = name,
                .teamNo = teamNo,
                .isPitcher = isPitcher == 1,
                .hand = hand,
                .handType = handType,
                .formSubSection = form,
                .mainPosition = mainPosition,
                .tendencyType = tendency});
  growth.ApplyStats(*player->playerBase);
}

Result OnSend_R_USER_LINEUP(int userIndex, uint8_t userDivision) {
  // The division goes out ahead of the index, the reverse of the parameters.
  return Request(PROTOCOL_TYPE::R_USER_LINEUP, userDivision, userIndex);
}

Result OnRecv_A_USER_LINEUP(PacketRead& in, Ptr<UserTeamInfo>& userTeamInfo) {
  Answered(PROTOCOL_TYPE::R_USER_LINEUP);
  auto rosters = MakePtr<UserRosterInfo>();
  rosters->userIndex = in.ReadInt32();
  // Divisions count from 0 in the packet and from 1 in `UserRosterInfo`, so 0 becomes 1.
  rosters->userDivision = uint8_t(in.ReadByte() + 1);
  rosters->userName = in.ReadString();
  rosters->userTeamNo = in.ReadByte();
  rosters->userNation = in.ReadByte();
  if (rosters->userIndex == 0 || rosters->userName.empty()) {
    Log::Warning("#Network A_USER_LINEUP failed!");
    return Result(0, 2001);
  }

  UserCardInfo cards;
  for (int left = in.ReadCount(); left > 0; --left) ReadRoster(in, *rosters);
  // The three lists follow each other in this order, each with its own count. The details must
  // come last, because they look up the players that `ReadMyPlayer` added.
  for (auto read : {ReadCard, ReadMyPlayer, ReadMyPlayerDetails}) {
    for (int left = in.ReadCount(); left > 0; --left) read(in, cards);
  }
  // Needs the rosters and cards from above, since an entry holds just their numbers.
  for (const LineupEntry& entry : in.ReadList([&] { return LineupEntry::Read(in); }))
    entry.PlaceIn(rosters->FindRoster(entry.rosterNo), [&](int uniqueID) { return cards.FindCard(uniqueID); });

  auto ranks = MakePtr<UserVsRankInfo>(rosters->userIndex, rosters->userName);
  // The order of the modes is the order of their records in the packet.
  for (auto mode : {Versus::eModeType::Action, Versus::eModeType::Simulation}) {
    VsModeRankInfo rank{mode};
    in.Into(rank.rankPoint, rank.lastRanking, rank.winCount, rank.drawCount, rank.loseCount, rank.maxWinContinue);
    ranks->AddModeRankInfo(rank, true);
  }
  userTeamInfo = UserTeamInfo::Make(rosters, ranks);
  return userTeamInfo ? Result::OK : Result(0, 2002);
}

}  // namespace Net::GProtocol
