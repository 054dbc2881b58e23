#include "social/missions/collection/CollectionMessages.h"

#include "cards/collection/CollectionManager.h"
#include "gamelog/LogSystem.h"
#include "net/Request.h"
#include "user/UserBase.h"

namespace Net::GProtocol {

Result OnSend_R_COLLECTION_REWARD(int collectionUID) {
  const CollectionData* theme = CollectionManager::Inst().GetMyCollectionInfo(collectionUID);
  if (!theme || theme->GetCardInfo().empty()) return Result::Missing;
  std::vector<int> cards;
  for (const auto& place : theme->GetCardInfo()) {
    if (place.InvenCardUID > 0) cards.push_back(place.InvenCardUID);
  }
  return Request(PROTOCOL_TYPE::R_COLLECTION_REWARD, collectionUID, Counted<uint8_t>(cards));
}

Result OnRecv_A_COLLECTION_REWARD(PacketRead& in) {
  if (Result result = Answer(PROTOCOL_TYPE::R_COLLECTION_REWARD, in); !result.isOK()) return result;
  int collectionID = in.ReadInt32();
  CollectionManager::Inst().SettingRewardCollection(collectionID);
  UserBase::Inst().InitPrevExchange();
  Log::LogSystem::OnSend_Collection_Log(collectionID);
  return Result::OK;
}

}  // namespace Net::GProtocol
