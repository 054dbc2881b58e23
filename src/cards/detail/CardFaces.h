#pragma once

class PlayerBase;

/// Shows a card's front below `frontRoot` and its back below `backRoot`, or hides both if `card` is null. The two are
/// side by side, the front first; a tap on either makes them change places.
void ShowCardFaces(const Ptr<PlayerBase>& card, const Ref<Object>& frontRoot, const Ref<Object>& backRoot);
