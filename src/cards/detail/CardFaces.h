#pragma once

class PlayerBase;

/// Shows a card's front and back under two parents, reusing the faces that are there; without a card they are hidden.
/// The parents stand in a row, front first; a tap on a face turns the card over, so that the two change places.
void ShowCardFaces(const Ptr<PlayerBase>& card, const Ref<Object>& frontRoot, const Ref<Object>& backRoot);
