#pragma once

#include "social/ticker/Ticker.h"

/// Stores the club's news until the ticker on the bottom bar shows them.
class ClubNoticeManager : public Singleton<ClubNoticeManager>, public TickerFeed {};
