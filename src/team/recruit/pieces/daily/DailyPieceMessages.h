#pragma once

#include "net/Result.h"

class PacketRead;

namespace Net {
struct PieceExchangeResultInfo;
}

// Messages of the daily exchange, which makes a player from his pieces.
namespace Net::GProtocol {

enum class PieceInfoRefusal : uint8_t { NoneToday = 1 };
Result OnSend_R_PIECE_INFO();
Result OnRecv_A_PIECE_INFO(PacketRead& in);
enum class PieceExchangeRefusal : uint8_t { TooFewPieces = 1, TooLittleGold, LimitReached };
Result OnSend_R_PIECE_EXCHANGE(uint8_t slotNo);
/// The caller has to subtract the spent pieces; the card comes by mail.
Result OnRecv_A_PIECE_EXCHANGE(PacketRead& in, PieceExchangeResultInfo& info);
Result OnSend_R_PIECE_DAILYCOUNT_EXTEND();
Result OnRecv_A_PIECE_DAILYCOUNT_EXTEND(PacketRead& in);

}  // namespace Net::GProtocol
