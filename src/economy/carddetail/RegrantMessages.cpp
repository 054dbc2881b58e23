/*
 * Sends the requests for a new skill or play style and turns the answers into result objects for
 * the caller. Each receiver returns early on a failed answer, before it reads the fields or
 * touches the result. Otherwise it reads the packet in its fixed order, finds the card by its
 * unique id and stores the new value through the result object.
 */
#include "economy/carddetail/RegrantMessages.h"

#include "cards/utility/SearchUtility.h"
#include "economy/ads/AdManager.h"
#include "economy/ads/AdMessages.h"
#include "net/Request.h"
#include "user/Balances.h"
#include "user/items/ItemManager.h"

namespace Net::GProtocol {

using enum PROTOCOL_TYPE;

Result OnSend_R_TEAMCARD_SKILL_REGRANT(int pBaseUID, uint8_t isCommercial) {
  return Request(R_TEAMCARD_SKILL_REGRANT, pBaseUID, isCommercial);
}

Result OnRecv_A_TEAMCARD_SKILL_REGRANT(PacketRead& in, PlayerSkillResultInfo& resultInfo) {
  if (Result result = Answer(R_TEAMCARD_SKILL_REGRANT, in); !result.isOK()) return result;
  int uID, skillID;
  int64_t cash;
  in.Into(uID, skillID, cash);
  // The advert limit follows the cash in the packet, so it has to be read at this point.
  ADCountLimitData adLimit = ReadAdCountLimit(in);

  // Apply these even if the card is gone, because the user has paid for the new skill.
  AdManager::Inst().AddCountLimitDic(ADCOUNTLIMIT::SkillChange, adLimit);
  ApplyBalance(E_GAME_MONEY::eGM_CASH, cash);
  resultInfo = {Manage::Utility::FindPlayerCard(uID)};
  if (!resultInfo.player) return Result::Missing;
  resultInfo.SetSkill(skillID);
  return Result::OK;
}

Result OnSend_R_TEAMCARD_PLAYSTYLE_REGRANT(int pBaseUID, int itemInvenUID, int itemUID) {
  return Request(R_TEAMCARD_PLAYSTYLE_REGRANT, pBaseUID, itemInvenUID, itemUID);
}

Result OnRecv_A_TEAMCARD_PLAYSTYLE_REGRANT(PacketRead& in, PlayerPlayStyleResultInfo& resultInfo) {
  if (Result result = Answer(R_TEAMCARD_PLAYSTYLE_REGRANT, in); !result.isOK()) return result;
  int uID = in.ReadInt32();
  auto playStyle = in.ReadEnum<PlayStyle>();
  int itemInvenUID, count, unused;
  // The third number is read but not used.
  in.Into(itemInvenUID, count, unused);

  resultInfo = {Manage::Utility::FindPlayerCard(uID)};
  // The result has already been replaced here, so on Missing the caller holds one without a
  // player.
  if (!resultInfo.player) return Result::Missing;
  resultInfo.SetPlayStyle(uint8_t(playStyle));
  ItemManager::Inst().UseItem(itemInvenUID, count);
  return Result::OK;
}

}  // namespace Net::GProtocol
