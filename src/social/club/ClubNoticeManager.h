#pragma once

#include "social/ticker/Ticker.h"

/// Feeds the club's ticker on the bottom bar.
class ClubNoticeManager : public Singleton<ClubNoticeManager>, public TickerFeed {};
