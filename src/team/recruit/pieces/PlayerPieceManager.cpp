#include "team/recruit/pieces/PlayerPieceManager.h"

#include "app/frame/AccountManagers.h"
#include "team/recruit/pieces/PieceTables.h"

ACCOUNT(PlayerPieceManager)

bool PieceExchangeInfo::UpdateExchange() {
  if (!IsExchangeActive()) return false;
  havePiece -= needPiece;
  return true;
}

PiecePlayerInfo* PlayerPieceData::FindPiecePlayer(uint8_t slotNo) {
  return FindIf(pPlayerList, [&](const PiecePlayerInfo& player) { return player.slotNo == slotNo; });
}

bool PlayerPieceData::TakeExchange(uint8_t slotNo, int playerUID, int usePiece) {
  PiecePlayerInfo* player = FindPiecePlayer(slotNo);
  if (!player || player->playerUID != playerUID) return false;
  player->pExcInfo.UpdateExchange();
  todayPiece += usePiece;
  return true;
}

void PlayerPieceData::SortPiecePlayerInfoList() {
  std::ranges::sort(pPlayerList, {},
                    [](const PiecePlayerInfo& player) { return std::pair(-player.pExcInfo.havePiece, player.slotNo); });
}

void PlayerPieceManager::Destroy() {
  pieceLobbyInfo = {};
  playerPieceData = {};
  possessPieceData = {};
  selectedPlayerPieceSlotNo = 0;
}

void PlayerPieceManager::SetPieceEventData(int eventNo, int seconds) {
  possessPieceData.eventNo = eventNo;
  possessPieceData.expireTime.Active(seconds);
}

PieceCounts PlayerPieceManager::GetPieceData(int uniqueID) const {
  auto target = possessPieceData.lstPiece.find(uniqueID);
  return target == possessPieceData.lstPiece.end() ? PieceCounts() : target->second;
}

const PiecePlayerInfo* PlayerPieceManager::GetSelectedPlayerPieceData() {
  return playerPieceData.FindPiecePlayer(selectedPlayerPieceSlotNo);
}

bool PlayerPieceManager::IsEnableMaxPieceExpand() const {
  ManagePieceAddData terms = ManagePieceAddTBL::GetData();
  return playerPieceData.todayMaxAddPiece < terms.pieceAddCount * terms.pieceAddValue;
}
