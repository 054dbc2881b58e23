#include "team/recruit/pieces/PieceMessages.h"

#include "cards/utility/SearchUtility.h"
#include "net/Request.h"
#include "team/recruit/pieces/PieceTables.h"
#include "team/recruit/pieces/PlayerPieceManager.h"
#include "user/items/ItemManager.h"
#include "user/items/ItemTBL.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;

namespace {

struct Pieces {
  PieceGrade grade;
  int count;
};

Pieces ReadPieces(PacketRead& in) {
  return {.grade = PieceGrade(in.ReadInRange<int>(0, kPieceGrades - 1)), .count = in.ReadInt32()};
}

std::map<int, PieceCounts>& Inserted() { return PlayerPieceManager::Inst().possessPieceData.lstPiece; }

}  // namespace

Result OnSend_R_TEAMCARD_DISMANTLE(int uniqueID) { return Request(R_TEAMCARD_DISMANTLE, uniqueID); }

Result OnRecv_A_TEAMCARD_DISMANTLE(PacketRead& in, PieceCounts& piece) {
  piece = {};
  if (Result result = Answer(R_TEAMCARD_DISMANTLE, in); !result.isOK()) return result;
  int uniqueID = in.ReadInt32();
  for (auto [grade, count] : in.ReadList([&] { return ReadPieces(in); })) At(piece, grade) = count;
  Manage::Utility::RemovePlayerCard(Manage::Utility::FindPlayerCard(uniqueID));
  return Result::OK;
}

Result OnSend_R_TEAMCARD_DISMANTLE_EXCHANGE_INFO() { return Request(R_TEAMCARD_DISMANTLE_EXCHANGE_INFO); }

Result OnRecv_A_TEAMCARD_DISMANTLE_EXCHANGE_INFO(PacketRead& in) {
  Answered(R_TEAMCARD_DISMANTLE_EXCHANGE_INFO);
  auto inserted = in.ReadList<int16_t>([&] { return std::pair{in.ReadInt32(), ReadPieces(in)}; });
  int eventNo = in.ReadInt32(), seconds = in.ReadInt32();
  for (const auto& [uniqueID, pieces] : inserted) At(Inserted()[uniqueID], pieces.grade) = pieces.count;
  PlayerPieceManager::Inst().SetPieceEventData(eventNo, seconds);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_DISMANTLE_INSERT(int uniqueID, const PieceCounts& piece) {
  struct Stack {
    int invenUID, grade, count;
  };
  std::vector<Stack> stacks;
  for (int grade = 0; grade < kPieceGrades; ++grade) {
    if (piece[grade] < 1) continue;
    int itemID = ManageDismantleTBL::GetDismantleItemUID(PieceGrade(grade));
    stacks.push_back({ItemManager::Inst().GetUniqueID(itemID), grade, piece[grade]});
  }
  return Request(
      R_TEAMCARD_DISMANTLE_INSERT, uniqueID,
      Counted<uint8_t>(stacks, [](PacketWriter& out, const Stack& it) { out.Write(it.invenUID, it.grade, it.count); }));
}

Result OnRecv_A_TEAMCARD_DISMANTLE_INSERT(PacketRead& in, PieceCounts& piece, std::string& itemName) {
  piece = {};
  itemName.clear();
  if (Result result = Answer(R_TEAMCARD_DISMANTLE_INSERT, in); !result.isOK()) return result;
  int uniqueID = in.ReadInt32();
  PieceCounts inserted;
  for (int& count : inserted) count = in.ReadInt32();
  auto used = in.ReadList([&] { return std::pair{in.ReadInt32(), ReadPieces(in)}; });

  Inserted()[uniqueID] = inserted;
  const ManageDismantleExchangeData* target = ManageDismantleExchangeTBL::GetData(uniqueID);
  const ItemTBLData* reward = target ? ItemTBL::Find(target->itemUID) : nullptr;
  if (reward) itemName = reward->GetItemName();
  for (const auto& [invenUID, pieces] : used) {
    At(piece, pieces.grade) = pieces.count;
    ItemManager::Inst().UseItem(invenUID, pieces.count);
  }
  return Result::OK;
}

Result OnSend_R_TEAMCARD_DISMANTLE_EXCHANGE_REWARD(int uniqueID) {
  return Request(R_TEAMCARD_DISMANTLE_EXCHANGE_REWARD, uniqueID);
}

Result OnRecv_A_TEAMCARD_DISMANTLE_EXCHANGE_REWARD(PacketRead& in) {
  if (Result result = Answer(R_TEAMCARD_DISMANTLE_EXCHANGE_REWARD, in); !result.isOK()) return result;
  if (auto target = Inserted().find(in.ReadInt32()); target != Inserted().end()) target->second = {};
  return Result::OK;
}

}  // namespace Net::GProtocol
