#include "economy/shop/LocalPush.h"

#include "app/frame/GameSetting.h"
#include "app/tables/constants/SystemDefineTBL.h"
#include "economy/shop/GoodsData.h"
#include "platform/ServiceModule.h"

namespace Brackwood::Wrapper::LocalPush {
namespace {

void Cancel(LocalPushID first, LocalPushID last) {
  for (int id = ToInt(first); id <= ToInt(last); ++id) ServiceModule::CancelLocalPush(id);
}

bool IsSwitchedOn(PushType type) { return type != PushType::None && (GameSetting::IsPushGame >> ToInt(type) & 1); }

}  // namespace

void SendGoods(const GoodsData& goods) {
  constexpr StringId kFrontOffice{81000100}, kFreeGiftReady{936416};
  int time = TruncToInt(goods.expireTimer.totalSeconds());
  LocalPushID id = GetIdByGoodsType(goods.eventType);
  if (!SystemDefine::LocalPushAllowShop || !IsAvailable(time, PushType::SHOP) || !IsValidPushID(id)) return;
  ServiceModule::SendLocalPush(ToInt(id), Text(kFrontOffice).str(), Text(kFreeGiftReady).str(), time);
}

void DeleteAll() { Cancel(LocalPushID::TR_Slot_01, LocalPushID::Shop_Free_Item); }

void DeleteTrainingPush() { Cancel(LocalPushID::TR_Slot_01, LocalPushID::TR_Slot_03); }

bool IsAvailable(int time, PushType type) {
  if (!GameSetting::IsPushNight && SystemDefine::IsLocalPushInNight(time)) return false;
  return IsSwitchedOn(PushType::ALL) || IsSwitchedOn(type);
}

LocalPushID GetIdByGoodsType(GoodsEventType type) {
  bool isFree = type >= GoodsEventType::Free_Player && type <= GoodsEventType::Free_Item;
  return isFree ? LocalPushID(ToInt(LocalPushID::Start) + ToInt(type)) : LocalPushID::Max;
}

}  // namespace Brackwood::Wrapper::LocalPush
