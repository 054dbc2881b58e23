#pragma once

#include "economy/shop/GoodsTypes.h"

struct GoodsData;

/// The bits of `GameSetting::IsPushGame`.
GAME_ENUM(PushType, int, None = -1, ALL, SHOP, TRAINING, AUCTION, TURNVERSUS)

/// The reminders that the game leaves with the device.
namespace Brackwood::Wrapper::LocalPush {

GAME_ENUM(LocalPushID, int, Start = 1000, TR_Slot_01, TR_Slot_02, TR_Slot_03, Shop_Free_Player, Shop_Free_Staff,
          Shop_Free_Hot, Shop_Free_Item, Max)

/// Reminds the user when these free goods can be taken again.
void SendGoods(const GoodsData& goods);
void DeleteAll();
void DeleteTrainingPush();
/// Whether the user wants a reminder of that kind in `time` seconds.
bool IsAvailable(int time, PushType type);
/// `Max` for goods that are not free.
LocalPushID GetIdByGoodsType(GoodsEventType type);
inline bool IsValidPushID(LocalPushID id) { return id > LocalPushID::Start && id < LocalPushID::Max; }

}  // namespace Brackwood::Wrapper::LocalPush
