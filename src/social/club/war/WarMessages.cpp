/*
 * Sends the club war's requests and reads their answers into the club manager. Fields have to be
 * read in exactly the order in which they arrive, including those that aren't used, or everything
 * after them shifts.
 */
#include "social/club/war/WarMessages.h"

#include "net/Request.h"
#include "social/club/ClubManager.h"
#include "user/items/ItemLists.h"

namespace Net::GProtocol {
namespace {

// Shared by the listed clubs and the user's own club, whose entries end in the same four fields.
void ReadStanding(PacketRead& in, Club::ClubWarClubInfo& club) {
  club.clubWarEnterMemberCnt = in.ReadByte();
  club.clubWarTotalMemberCnt = in.ReadByte();
  club.clubWarTotalPoint = in.ReadInt64();
  club.clubWarBonusPoint = in.ReadInt64();
}

Club::ClubWarClubInfo ReadClub(PacketRead& in) {
  Club::ClubWarClubInfo club;
  in.ReadInt32();  // The club's key.
  in.ReadByte();   // The club's division.
  club.clubBase.emblem.SetEmblemKey(in.ReadInt32());
  club.clubBase.nationNO = in.ReadByte();
  club.clubBase.level = in.ReadByte();
  club.clubWarRank = in.ReadInt32();
  club.clubBase.clubName = in.ReadString();
  ReadStanding(in, club);
  return club;
}

}  // namespace

Result OnSend_R_CLUB_BATTLE_INFO(int clubKey) {
  constexpr int kAlwaysOne = 1;
  return Request(PROTOCOL_TYPE::R_CLUB_BATTLE_INFO, clubKey, kAlwaysOne);
}

Result OnRecv_A_CLUB_BATTLE_INFO(PacketRead& in, bool& canClaim) {
  // A failed answer leaves `canClaim` and the stored standing untouched, so the caller has to
  // initialise the flag.
  if (Result result = Answer(PROTOCOL_TYPE::R_CLUB_BATTLE_INFO, in); !result.isOK()) return result;
  bool isRewardWaiting = in.ReadByte() == 1;
  in.ReadInt32();
  int season = in.ReadInt32();
  auto clubs = in.ReadList([&] { return ReadClub(in); });
  auto members = in.ReadList([&] {
    // Initialisers in braces run from left to right, so these reads keep the order of the packet.
    return Club::ClubWarMemberInfo{
        .userKey = in.ReadInt32(), .clubMemerRank = in.ReadInt32(), .clubMemerPoint = in.ReadInt64()};
  });
  // The packet brings only the rank and standing of the user's own club; its name, emblem and the
  // rest come from the club manager.
  Club::ClubWarClubInfo own{.clubBase = ClubManager::Inst().clubBase(), .clubWarRank = in.ReadInt32()};
  ReadStanding(in, own);

  // Stored only after the whole packet has been read. The members have to be in place before the
  // reward info is set, because the user's points are taken from them.
  Club::ClubWar& war = ClubManager::Inst().clubWarInfo;
  war.warRankingInfo = {.userClubRankData = std::move(own), .lstRankData = std::move(clubs)};
  war.warContributionInfo.lstRankData = std::move(members);
  war.warBaseInfo.seasonNo = season;
  war.warBaseInfo.SetRewardInfo(season, season, war.warContributionInfo.GetUserPoint());
  canClaim = isRewardWaiting;
  return Result::OK;
}

Result OnSend_R_CLUB_BATTLE_REWARD() { return Request(PROTOCOL_TYPE::R_CLUB_BATTLE_REWARD); }

Result OnRecv_A_CLUB_BATTLE_REWARD(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_CLUB_BATTLE_REWARD, in); !result.isOK()) return result;
  Club::ClubWarResultInfo rewards{.seasonNo = in.ReadInt32()};
  // The items for the rank come before those for the points, both in the same format.
  rewards.rankRewards = ReadItemUnits(in);
  rewards.pointRewards = ReadItemUnits(in);
  Club::ClubWarBaseInfo& war = ClubManager::Inst().clubWarInfo.warBaseInfo;
  war.resultInfo = std::move(rewards);
  war.SetRewardState(1);
  return Result::OK;
}

}  // namespace Net::GProtocol
