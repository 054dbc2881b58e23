#pragma once

GAME_ENUM(GoodsCategory, int, Hot, Item, DraftPack, Coupon, Uniform, Mileage, Charge, ComebackPakage, Monthly, Chain,
          MissionPackage, Club, Special, PremiumService, BigSale, TodayPlayer, Max)
/// The sub-categories of `GoodsCategory::Item`. A user who runs out of tickets, or of items for growth, is led to
/// `Supplies`.
namespace ItemPage {
constexpr int Supplies = 0, Extras = 1;
}
/// `Directly` stands for real money, paid in the device's store.
GAME_ENUM(GoodsBuyMethod, int, None, Gold, Diamond, Mileage, Directly, ClubGold)
GAME_ENUM(GoodsEventType, int, None, TotalCount, Period, PersonalCount, Free_Player, Free_Staff, Free_Hot, Free_Item,
          FreeForce, Agent, Free_AD, PayBack)
GAME_ENUM(GoodsState, int, None, Ing, CoolTime)
GAME_ENUM(GoodsTagType, int, None, Red, Orange, Yellow, Green, Blue)
GAME_ENUM(EventTagType, int, New, Event, Discount, MAX)
/// What the user gets for a verified payment in the device's store.
GAME_ENUM(ChargeType, uint8_t, Cash = 1, MontylyPass, DirectIAP, MissionPackage, PremiumService, TodayPlayer,
          MyplayerSpecialForm, UserPackage)
