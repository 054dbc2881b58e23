#pragma once

#include "app/helpers/ExpireTimer.h"

/// An event of one feature, such as the roulette. The server reports it in its answers about that feature.
struct DynamicEvent {
  NESTED_ENUM(Type, int, None, Enchant, PlayerPiece, Roulette, Homerun, HotTime_Season, HotTime_Versus, Max)

  explicit DynamicEvent(Type type) : type(type) {}
  virtual ~DynamicEvent() = default;
  virtual bool IsActive() const { return true; }

  const Type type;
};

/// An event that the server identifies by a number.
struct SpecialEvent : DynamicEvent {
  SpecialEvent(Type type, int eventNum) : DynamicEvent(type), eventNum(eventNum) {}
  bool IsActive() const override { return eventNum > 0; }

  int eventNum;
};

/// An event that changes a value for some time.
struct PeriodEvent : DynamicEvent {
  PeriodEvent(Type type, int value, int remainSecond) : DynamicEvent(type), value(value) {
    expireTimer.Active(remainSecond);
  }
  bool IsActive() const override { return !expireTimer.isExpire(); }

  int value;
  ExpireTimer expireTimer;
};

struct RouletteEvent : DynamicEvent {
  RouletteEvent(bool isEventRoulette, bool isFreeRoulette)
      : DynamicEvent(Type::Roulette), isEventRoulette(isEventRoulette), isFreeRoulette(isFreeRoulette) {}
  bool IsActive() const override { return isFreeRoulette || isEventRoulette; }

  bool isEventRoulette, isFreeRoulette;
};
