/*
 * Gives names to the game-wide numbers and ties them to a table of `int` values. The enumeration
 * supplies the keys, and the table class passes it to `LineTable` together with the value type,
 * adding no code of its own. Switches, ids, counts and times therefore all share one integer type,
 * and the code that uses a value must know its unit.
 */
#pragma once

#include "app/tables/LineTable.h"

// The numbering starts at 0 and follows the order of the names: `DefaultStatMin` is 0,
// `DefaultStatMax` is 1 and `TeamManageInvenPlayerDefault` is 2. A name inserted in the middle
// moves every later one up by one, so an addition that must leave the existing numbers alone goes
// directly before `Max`. `Max` is not a setting: standing last, it equals the count of the names
// before it. The spelling of the names is uneven, and code must use them exactly as they stand
// here. `_3inningSaveScore` begins with an underscore because a C++ name cannot begin with a
// digit.
GAME_ENUM(GameCommonData, int, DefaultStatMin, DefaultStatMax, TeamManageInvenPlayerDefault, TeamManagerInvenPlayerMax,
          PVPActionLimitTime, PVPSubstitueLimitCount, PVPSubstituteLimitTime, PVPOptionLimitCount, PVPOptionLimitTime,
          GamePlayLimitScore, PVPForcedConversion, DefaultUserGameMoney, DefaultUserCash, DefaultUserFreeCash,
          DefaultUserItem1Id, DefaultUserItem1Value, DefaultUserItem2Id, DefaultUserItem2Value, DefaultUserItem3Id,
          DefaultUserItem3Value, FriendGiftTakeMax, FriendGiftGiveMax, FriendAcceptMax, FriendRequestMax, FriendListMax,
          FriendTakeItemID, FriendTakeItemCount, FriendGiveItemID, FriendGiveItemCount, SimulationDefaultSpeed,
          SimulationSlowSpeed, SimulationFastSpeedCash, BeginnerCareGameNumber, ForcedHitGameNumber1st,
          ForcedHitGameNumberEnd, ForcedOutGameNumber1st, ForcedOutGameNumberEnd, MarketSellingConcession,
          PingInsecurityWarning, PingInsecurityLimit, PingCheck, TradeOverallUpPoint, LongHitDistance, LiveCardIconYear,
          _3inningSaveScore, Scout_Selling_Concession_Max, Scout_Selling_Concession_Min, Season_AutoSimulTicket_Max,
          Season_AutoQuickTicket_Max, PieceExchangeGold, ReturnUserPeriod, NewAndReturnUserPeriod, Roulette_FreeCount,
          NewAndReturn_User_Term, Auction_MacroClickTerm, Auction_MacroCheckPrice, Auction_MacroCount,
          Auction_MacroListCapacity, Auction_MacroExpireTime, Auction_MacroLimitClickCount, Auction_RegistMaxCount,
          Auction_RecvMaxCount, Auction_FavoriteCountMax, GamePlay_PitchingDelayTime, PVP_Information_Limit_Time,
          GamePlay_PitchingDelayTimeInRunner, Season_GamePlay_MaxInning, VASP_LOGIN_GIFT_ID, VASP_LOGIN_GIFT_COUNT,
          eGCOM_CARDDRAFT_OVERALL, eGCOM_CARDDRAFT_MARKETPRICE, eGCOM_SEASON_Contract_ConditionUpGame,
          FACEBOOK_LOGIN_GIFT_ID, FACEBOOK_LOGIN_GIFT_COUNT, FACEBOOK_INVITE_GIFT_ID, FACEBOOK_INVITE_GIFT_COUNT,
          FRIEND_REFRESH_TIME, VASP_INVITE_DAY_MAX, VASP_INVITE_TOTAL_MAX, VASP_FRIEND_ON, POPUP_CLOSE_MIN,
          POPUP_CLOSE_MAX, ROULETTE_ON_OFF, CPI_ON_OFF, SHOPDIRECT_ON_OFF, EQUIPEFFECT_ON_OFF, PREMIUMSERVICES_MAX_DAY,
          CAPSULE_EVENT_ON_OFF, SPECIALOFFERS_EVENT_ON_OFF, PREMIUMSERVICES_EVENT_ON_OFF, ENCHANT_MATERIAL_MAX_COUNT,
          LEGEND_MATKING_UNIT_TIME, LEGEND_MAKING_UNIT_CASH, IP_CHECK_TAIWAN, CHANGE_TAIWAN_NATION,
          SEASON_CREATE_ITEM_ID, SEASON_CREATE_ITEM_COUNT, TEAMMANAGE_INVENTORY_STAFF_DEFAULT,
          TEAMMANAGE_INVENTORY_STAFF_MAX, DEFAULT_PLAYER_RANK_MAX, DEFAULT_STAFF_RANK_MAX, STICK_CONTROL_ON_OFF,
          CARDDRAFT_STAFF_RANK, MARKET_RECRUIT_TICKET_ON_OFF, MARKET_RECRUIT_TICKET_GP, MAILBOX_RECEIVE_VALUE_CONTROL,
          MARKET_RECRUIT_ENCHANT, MARKET_RECRUIT_RANK, eGCOM_BATTING_CONTROL_SENSITIVITY_OPTION,
          eGCOM_BATTING_CONTROL_SENSITIVITY_VALUE, INGAME_BACKGROUND_PLAY_BLOCK_STATE, BINGO_CHECK_COUNT,
          EQUIP_EXCHANGE_MAX_COUNT, NEWUSER_DAILYGIFT_STARPOPUP, AUCTION_DETAILSEARCH_COUNT, MARKET_WEBVIEW_ON_OFF, Max)

/// Game-wide limits, defaults and switches.
class GameCommonTBL : public LineTable<GameCommonTBL, GameCommonData, int> {};
