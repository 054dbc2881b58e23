#include "economy/items/NoticeUtility.h"

#include "cards/collection/CollectionManager.h"
#include "economy/items/exchange/ItemExchangeManager.h"
#include "economy/items/roulette/RouletteManager.h"

namespace Manage::Utility {
namespace {

NoticeMarkManager& marks() { return NoticeMarkManager::Inst(); }

void SetFlag(NoticeKey type, bool active) {
  marks().OnMarkState(type, active);
  marks().CheckNoticeMark();
}

void SetCounter(NoticeKey type, int count) {
  marks().SetNotiData(type, count);
  SetFlag(type, count > 0);
}

void AddToCounter(NoticeKey type, int count) { SetCounter(type, marks().GetNotiData(type) + count); }

void AddOrClear(NoticeKey type, int count) { count == 0 ? SetCounter(type, 0) : AddToCounter(type, count); }

}  // namespace

void SetNoticeMarkData(NoticeType eType, int count) { SetCounter(eType, count); }
void SetNoticeMarkData(ClubNoticeType eType, int count) { SetCounter(eType, count); }
void CheckCondition(NoticeType eType, int count) { AddToCounter(eType, count); }
void CheckCondition(ClubNoticeType eType, int count) { AddToCounter(eType, count); }
void CheckNoticeMark_Auction(int count) { AddToCounter(NoticeType::Auction, count); }
void CheckNoticeMark_Achievement(int count) { AddToCounter(NoticeType::Achievement, count); }
void CheckNoticeMark_Mail(int count) { AddOrClear(NoticeType::Mail, count); }
void CheckNoticeMark_Friend(int count) { AddOrClear(NoticeType::Friend, count); }
void CheckNoticeMark_NewDailyMission(int count) { AddOrClear(NoticeType::NewDailyMission, count); }
void CheckNoticeMark_DailyMission(int count, int addCount) { SetCounter(NoticeType::DailyMission, count + addCount); }

void CheckNoticeMark_Inventory(bool bActive) { SetFlag(NoticeType::Inventory, bActive); }
void CheckNoticeMark_Legend(bool bActive) { SetFlag(NoticeType::Legend, bActive); }
void CheckNoticeMark_TopCard(bool bActive) { SetFlag(NoticeType::TopCard, bActive); }
void CheckNoticeMark_Collection() { SetFlag(NoticeType::Collection, CollectionManager::Inst().GetNotice()); }
void CheckNoticeMark_Roulette() { SetFlag(NoticeType::Roulette, RouletteManager::Inst().freeRouletteCount != 0); }

void CheckNoticeMark_ItemExchange() {
  ItemExchangeManager::Inst().RefreshAll();
  SetFlag(NoticeType::ItemExchange, ItemExchangeManager::Inst().IsEnableExchangeItem());
}

void CheckNoticeMark() { marks().CheckNoticeMark(); }

void ClearNotiData() {
  for (int type = 0; type < ToInt(NoticeType::Max); ++type) marks().SetNotiData(NoticeType(type), 0);
  marks().SetNotiData(ClubNoticeType::ClubWeeklyMission, 0);
}

}  // namespace Manage::Utility
