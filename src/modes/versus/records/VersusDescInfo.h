#pragma once

#include "app/helpers/ExpireTimer.h"

/// The versus season, which lasts one week, and the user's tickets for its matches.
struct VersusDescInfo {
  /// Also removes spent tickets from the inventory.
  void SetTicketCount(int count, int refillTime);
  /// True once a new week has begun that the server has not told of yet.
  bool isWeekOver() const { return seasonNo != 0 && seasonExpireTime.isExpire(); }
  bool hasTicket() const { return ticketCount > 0; }
  bool isFull() const;
  /// Adds a ticket if one is due; true if the server should confirm the new count.
  bool Refill();

  uint8_t dayCount = 0;
  int seasonNo = 0;
  ExpireTimer seasonExpireTime;
  int ticketCount = 0;
  ExpireTimer ticketRefillTime;
  /// True once the server has sent the ticket count.
  bool isInitialize = false;
};
