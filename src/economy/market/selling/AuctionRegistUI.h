#pragma once

#include "ui/screens/UIBase.h"

/// The page on which the user lists his own cards.
// Partial: it is empty.
class AuctionRegistUI : public UIBase {};
