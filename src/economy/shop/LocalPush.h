#pragma once

#include "economy/shop/GoodsTypes.h"

struct GoodsData;

/// The kinds of reminders. Each value is the number of a bit in `GameSetting::IsPushGame`; the bit of `ALL` allows them
/// all.
GAME_ENUM(PushType, int, None = -1, ALL, SHOP, TRAINING, AUCTION, TURNVERSUS)

/// Reminders that the device shows when the game isn't running.
namespace Brackwood::Wrapper::LocalPush {

GAME_ENUM(LocalPushID, int, Start = 1000, TR_Slot_01, TR_Slot_02, TR_Slot_03, Shop_Free_Player, Shop_Free_Staff,
          Shop_Free_Hot, Shop_Free_Item, Max)

/// Reminds the user when they can claim these free goods again.
void SendGoods(const GoodsData& goods);
void DeleteAll();
void DeleteTrainingPush();
/// True if a reminder of that kind can be set for `time` seconds from now, and the user wants it.
bool IsAvailable(int time, PushType type);
/// `Max` for goods that aren't free.
LocalPushID GetIdByGoodsType(GoodsEventType type);
inline bool IsValidPushID(LocalPushID id) { return id > LocalPushID::Start && id < LocalPushID::Max; }

}  // namespace Brackwood::Wrapper::LocalPush
