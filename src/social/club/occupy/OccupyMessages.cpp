#include "social/club/occupy/OccupyMessages.h"

#include "net/PacketRead.h"
#include "social/club/ClubManager.h"

namespace Net::GProtocol {
namespace {

Club::MainInfo::ClubOccupy ReadClub(PacketRead& in) {
  Club::MainInfo::ClubOccupy entry;
  Club::ClubBase& club = entry.clubBase;
  int emblemKey;
  in.Into(club.clubKey, club.clubName, emblemKey, club.nationNO, club.level, entry.point);
  club.emblem.SetEmblemKey(emblemKey);
  return entry;
}

Club::MainInfo::ClubOccupy ReadRankedClub(PacketRead& in) {
  int rank = in.ReadInt32();
  Club::MainInfo::ClubOccupy entry = ReadClub(in);
  entry.rank = rank;
  return entry;
}

}  // namespace

Result OnRecv_E_CLUB_MYCLUB_INFO_OCCUPY(PacketRead& in) {
  Club::MainInfo info;
  Club::MainInfo::Occupy &last = info.prevOccupy, &now = info.currOccupy;
  in.Into(last.weeklyIndex, last.stadiumID, last.myClubPoint, last.myClubRank);
  last.lstRanking = in.ReadList([&] { return ReadRankedClub(in); });
  int secondsToStart, secondsToEnd;
  in.Into(now.weeklyIndex, now.stadiumID, secondsToStart, secondsToEnd, info.regStadiumCount);
  now.fieldID = in.ReadByte();
  in.Into(info.regFieldCount, now.myFieldPoint);
  now.myFieldRank = in.ReadByte();
  now.lstRanking = {ReadClub(in)};
  info.startTimer.Active(secondsToStart);
  info.endTimer.Active(secondsToEnd);
  info.Update();
  ClubManager::Inst().mainInfo = std::move(info);
  return Result::OK;
}

Result OnRecv_E_CLUB_OCCUPY_PARTYMATCH_NEW_MATCH(PacketRead& in, uint8_t& fieldIdx) {
  fieldIdx = in.ReadByte();
  return Result::OK;
}

}  // namespace Net::GProtocol
