#include "team/recruit/pieces/daily/DailyPieceMessages.h"

#include "cards/CardResults.h"
#include "net/Request.h"
#include "team/recruit/pieces/PlayerPieceManager.h"
#include "user/Balances.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;

static PiecePlayerInfo ReadPlayer(PacketRead& in) {
  PiecePlayerInfo player;
  in.Into(player.slotNo, player.playerUID, player.enchant, player.auctionPrice);
  PieceExchangeInfo& price = player.pExcInfo;
  in.Into(price.needPiece, price.needGold, price.havePiece, price.exchangeCount, player.rank);
  return player;
}

Result OnSend_R_PIECE_INFO() { return Request(R_PIECE_INFO); }

Result OnRecv_A_PIECE_INFO(PacketRead& in) {
  if (Result result = Answer(R_PIECE_INFO, in); !result.isOK()) return result;
  PlayerPieceData today;
  today.expireTime.Active(in.ReadInt32());
  in.Into(today.pieceDesc, today.todayPiece, today.todayMaxPiece, today.todayMaxAddPiece);
  today.pPlayerList = in.ReadList([&] { return ReadPlayer(in); });
  PlayerPieceManager::Inst().SetPlayerPieceData(std::move(today));
  return Result::OK;
}

Result OnSend_R_PIECE_EXCHANGE(uint8_t slotNo) { return Request(R_PIECE_EXCHANGE, slotNo); }

Result OnRecv_A_PIECE_EXCHANGE(PacketRead& in, PieceExchangeResultInfo& info) {
  if (Result result = Answer(R_PIECE_EXCHANGE, in); !result.isOK()) return result;
  in.Into(info.slotNo, info.useGold, info.remainGold, info.playerUID, info.btEnchant, info.playerPrice, info.usePiece,
          info.btRank, info.btPlayStyle);
  ApplyBalance(E_GAME_MONEY::eGM_POINT, info.remainGold);
  return Result::OK;
}

Result OnSend_R_PIECE_DAILYCOUNT_EXTEND() { return Request(R_PIECE_DAILYCOUNT_EXTEND); }

Result OnRecv_A_PIECE_DAILYCOUNT_EXTEND(PacketRead& in) {
  if (Result result = Answer(R_PIECE_DAILYCOUNT_EXTEND, in); !result.isOK()) return result;
  uint16_t added = in.ReadUInt16();
  int64_t cash = in.ReadInt64();
  PlayerPieceManager::Inst().playerPieceData.todayMaxAddPiece = added;
  ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  return Result::OK;
}

}  // namespace Net::GProtocol
