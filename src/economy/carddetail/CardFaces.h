#pragma once

class PlayerBase;

/// Puts a card's front into `frontRoot` and its back into `backRoot`, or hides both if `card` is null. The two are side
/// by side, the front first; a tap on either makes them change places.
void ShowCardFaces(const Ptr<PlayerBase>& card, const Ref<Object>& frontRoot, const Ref<Object>& backRoot);
