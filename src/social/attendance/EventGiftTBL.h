#pragma once

#include "app/tables/Table.h"
#include "user/items/ItemUnit.h"

/// The gifts of one day of an attendance event.
struct EventGiftData {
  NESTED_ENUM(AttendType, int, None, /*the 7-day event*/ Week, /*the longer one*/ Period)

  static int MakeKey(AttendType attendType, int attendCount) { return attendCount | ToInt(attendType) << 8; }
  int key() const { return MakeKey(attendType, attendCount); }

  AttendType attendType;
  int attendCount;
  /// Despite its name, false if the user has to watch an advert for the gifts of this day.
  bool isDaily;
  std::vector<ItemUnit> lstItem, lstBonusItem;
  /// The event's name.
  StringId stringID;
};

class EventGiftTBL : public KeyedTable<EventGiftTBL, EventGiftData, &EventGiftData::key> {
 public:
  static const EventGiftData* GetData(EventGiftData::AttendType attendType, int attendCount) {
    return Find(EventGiftData::MakeKey(attendType, attendCount));
  }
  /// All days of an event.
  static std::vector<const EventGiftData*> GetList(EventGiftData::AttendType attendType) {
    return FindRows(&EventGiftData::attendType, attendType);
  }

 private:
  EventGiftData ReadRow(const Row& row) override;
};
