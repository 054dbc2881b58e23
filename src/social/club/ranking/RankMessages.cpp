#include "social/club/ranking/RankMessages.h"

#include "net/Request.h"
#include "social/club/ClubMessages.h"

namespace Net::GProtocol {

Result OnSend_R_CLUB_TOP_RANK(uint8_t pageNO) { return Request(PROTOCOL_TYPE::R_CLUB_TOP_RANK, pageNO); }

Result OnRecv_A_CLUB_TOP_RANK(PacketRead& in, Top100Info& top100info) {
  if (Result result = Answer(PROTOCOL_TYPE::R_CLUB_TOP_RANK, in); !result.isOK()) return result;
  top100info.lstRank = in.ReadList([&] {
    Club::ClubBase club;
    OnRead_ClubDetail(in, club);
    in.ReadInt32();  // The club's former place.
    return club;
  });
  top100info.myClubRanking = in.ReadInt32();
  return Result::OK;
}

}  // namespace Net::GProtocol
