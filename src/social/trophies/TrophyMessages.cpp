/*
 * Requests the user's trophy standings or one trophy's ranking and reads the answers, storing the
 * user's own rank and total in TrophyRoomManager and handing the ranking rows back to the caller.
 */
#include "social/trophies/TrophyMessages.h"

#include "net/Request.h"

namespace Net::GProtocol {

Result OnSend_R_TROPHY_INFO() { return Request(PROTOCOL_TYPE::R_TROPHY_INFO); }

Result OnRecv_A_TROPHY_INFO(PacketRead& in) {
  Answered(PROTOCOL_TYPE::R_TROPHY_INFO);
  // The count is a single byte, so one answer carries at most 255 trophies.
  std::vector<Trophy::TrophyRoomData> trophies(in.ReadByte());
  for (auto& trophy : trophies) in.Into(trophy.UID, trophy.rank, trophy.totalCount);

  for (const auto& trophy : trophies)
    TrophyRoomManager::Inst().SetTrophyInfo(trophy.UID, trophy.rank, trophy.totalCount);
  return Result::OK;
}

Result OnSend_R_TROPHY_RANKING_LIST(int trophyUID) { return Request(PROTOCOL_TYPE::R_TROPHY_RANKING_LIST, trophyUID); }

Result OnRecv_A_TROPHY_RANKING_LIST(PacketRead& in, int& trophyUID,
                                    std::vector<Trophy::TrophyRoomRankData>& lstRankData) {
  Answered(PROTOCOL_TYPE::R_TROPHY_RANKING_LIST);
  int myRank, myTotal;
  in.Into(trophyUID, myRank, myTotal);
  lstRankData.resize(in.ReadByte());
  for (auto& row : lstRankData)
    in.Into(row.UID, row.rank, row.totalCount, row.userKey, row.division, row.teamName, row.teamID, row.nation);

  // The box opened for this ranking reads the user's standing from the manager, so it must be
  // stored before the caller opens it.
  TrophyRoomManager::Inst().SetTrophyInfo(trophyUID, myRank, myTotal);
  return Result::OK;
}

}  // namespace Net::GProtocol
